/*
 * Paints the two fixed layers of the lift, between which the doors can move: Cabin lies behind
 * them and Surround before them. Both move the origin to the doorway's middle and 36 down, so they
 * line up when laid over each other. Most side parts are described for the right half and mirrored
 * by BothSides. Cabin also paints a margin around the picture, but costly extras there depend on
 * isWide and isDeep. The colours in Bands serve the dial here, the gate's dial in LiftCrater and
 * the signs in AreaSigns.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The lift from inside: a brass cage in a glowing shaft. x = 0 is the middle of the doorway, y = 0 the upper edge of a wide screen.</summary>
sealed class LiftCabin(Pen pen) : SetPiece(pen)
{
    public const int Width = 1280, Height = 1400;

    /// <summary>How far the shaft goes on at the sides, and the cabin above and below.</summary>
    const int Beside = 160, Beyond = 420;

    /// <summary>
    /// The doorway is 2 * Half = 760 wide and runs from Lintel to Sill, 1000 high. A door in
    /// LiftFittings is 1020 high, so it can reach behind the frame. Changing one of these means
    /// checking the door's size too.
    /// </summary>
    const double Reach = Width / 2.0, Spare = 36, Half = 380, Lintel = 236, Sill = 1236, Rail = 850, DialY = 172, DialRadius = 140;

    static readonly SKColor Lacquer = Hex(0x5A1E34), Rock = Hex(0x3A1830), Lava = Hex(0xFF7A2A), Horn = Hex(0xF0DCB0);

    /// <summary>The colours of the ten bands of floors, from the top down.</summary>
    public static readonly uint[] Bands = [0x9AB0A0, 0xF07AB0, 0xF4B84A, 0x4FA860, 0xE04A32, 0x8A5AD0, 0xC87A4A, 0xD8B888, 0x8AD4F0, 0x9AB0A0];

    /// <summary>Whether the canvas shows what lies beyond the picture.</summary>
    readonly bool isWide = pen.Canvas.LocalClipBounds is { Left: < -Beside / 2 } or { Right: > Width + Beside / 2 };
    /// <summary>
    /// Both flags are read when the object is made, before At shifts the origin, so they compare
    /// with the picture's own coordinates. Half the margin serves as threshold: 1400 + 210 = 1610
    /// here.
    /// </summary>
    readonly bool isDeep = pen.Canvas.LocalClipBounds.Bottom > Height + Beyond / 2;

    public static SKRect Further => new(Beside, Beyond, Beside, Beyond);

    /// <summary>What lies behind the doors and the landing.</summary>
    public void Cabin() => At(Reach, Spare, () =>
    {
        // The neighbours come first, because they begin at x = 630 and the shaft, painted next,
        // covers them up to the picture's edge at 640.
        if (isWide) BothSides(Neighbour);
        Shaft();
        BothSides(SideWall);
        Roof();
        Pen.GradientDown(RoundBox(-Reach - Beside, Sill - 20, Width + 2 * Beside, Height, 0), Velvet.Shade(1.2), Velvet.Shade(.3));
        // The lozenges fan out toward the viewer: for i = 8 the upper tip lies at 768, the middle
        // at 800 and the lower tip at 832.
        for (int i = -8; i <= 8; i++)
            Pen.Stroke(Polygon(i, 0, (i * 96, 1266), (i * 100 + 44, 1298), (i * 104, 1336), (i * 100 - 44, 1298)), 4, Brass.Fade(.55));
        if (isDeep) Carpet();
        DarkCorners(new SKRect(-Width / 2f, (float)-Spare, Width / 2f, Height), .5, Beyond);
    });

    /// <summary>More of the lattice, with the rock behind it.</summary>
    void Neighbour() => At(220, 0, () =>
    {
        Pen.GradientDown(RoundBox(Reach - 220, -Spare, 260, Height, 0), Rock, Rock.Mix(Lava, .45), Lava.Light(1), Lava);
        SideWall();
    });

    void Carpet()
    {
        // Row 0 is the one that Cabin has already painted, so this begins at 1. Five more rows, 76
        // apart, bring the lowest tips to 1336 + 380 = 1716.
        for (int row = 1; row < 6; row++)
            for (int i = -8; i <= 8; i++)
                At(0, row * 76, () => Pen.Stroke(Polygon(i, 0, (i * 104, 1266), (i * 104 + 44, 1298), (i * 104, 1336), (i * 104 - 44, 1298)), 4, Brass.Fade(.55)));
    }

    /// <summary>What lies before them: pillars, lintel, sill and the dial without its needle.</summary>
    public void Surround() => At(Reach, Spare, () =>
    {
        // The two shadows fall on the doors and have to precede the frame, which then covers their
        // outer edges.
        Pen.GradientDown(RoundBox(-Half, Lintel, 2 * Half, 60, 0), Gloom.Fade(.6), Gloom.Fade(0));
        Pen.Gradient(RoundBox(-Half, Lintel, 40, Sill - Lintel, 0), new Knot(-Half, 0), new Knot(40 - Half, 0), Gloom.Fade(.5), Gloom.Fade(0));
        Block(-Half - 56, Sill - 4, 2 * Half + 112, 24, Brass);
        BothSides(Pillar);
        Block(-Half - 66, Lintel - 44, 2 * Half + 132, 48, Brass, 10, 5);
        for (int i = -14; i <= 14; i++) Pen.Fill(Polygon(1, 0, (i * 30 - 11, Lintel - 32), (i * 30 + 11, Lintel - 32), (i * 30, Lintel - 6)), DarkBrass);
        Dial();
    });

    void Shaft()
    {
        Pen.GradientDown(RoundBox(-Reach, -Spare, Width, Height, 0), Rock, Rock.Mix(Lava, .45), Lava.Light(1), Lava);
        foreach (int side in Sides)
        {
            // Lower rocks take on more of the lava's colour, from none at i = 0 to .36 at i = 8.
            for (int i = 0; i < 9; i++)
                Pen.Fill(Blob(side * (610 - Dice.At(side, i) * 40), 200 + i * 84, 76, 54, i, .25, 6), Rock.Mix(Lava, i * .045).Fade(.85));
            for (int i = 0; i < 14; i++) Pen.Spark(side * (440 + Dice.At(side + 5, i) * 120), 300 + i * 40, 3 + i % 3 * 2, Glare);
        }
    }

    void SideWall()
    {
        const double Mesh = 150;
        // Rows start at 86, 236 and so on to 836. A rod drops by one and a half meshes, so it also
        // crosses those of the next row. The last ones run down to 1061, behind the quilt that is
        // painted afterwards from y = 850.
        for (double y = Lintel - Mesh; y < Rail; y += Mesh)
        {
            Rod(DarkBrass, 7, (430, y), (650, y + Mesh * 1.5));
            Rod(DarkBrass, 7, (650, y), (430, y + Mesh * 1.5));
        }
        Quilt(RoundBox(420, Rail, 240, Sill - Rail - 20, 0), Velvet.Shade(.4), 62);
        Block(410, Rail - 16, 250, 30, Brass);
        Block(410, Sill - 48, 250, 34, DarkBrass);
    }

    void Roof()
    {
        // The ceiling starts 420 above the picture and ends at y = 210. The beam from 198 to 226
        // is painted later and hides that lower edge.
        var ceiling = RoundBox(-Reach - Beside, -Spare - Beyond, Width + 2 * Beside, Lintel + Beyond + 10, 0);
        Pen.Fill(ceiling, Lacquer.Shade(1.3));
        Pen.GradientDown(RoundBox(-Reach - Beside, -Spare - 10, Width + 2 * Beside, Lintel + 20, 0), Lacquer.Shade(1.3), Lacquer);
        Pen.Clip(ceiling, () =>
        {
            for (int i = 0; i < 18; i++) Pen.Fill(Wedge(0, 200, 900, -178 + i * 10, -173 + i * 10), Brass.Fade(.2));
            Pen.Glow(0, 150, 420, Lava.Fade(.5));
        });
        Block(-Reach - 10, Lintel - 38, Width + 20, 28, DarkBrass);
        if (isWide) BothSides(() => Block(Reach, Lintel - 38, Beside + 20, 28, DarkBrass));
    }

    void Pillar()
    {
        Block(Half - 2, Lintel, 46, Sill - Lintel, Brass, 4, 5);
        foreach (int x in (int[])[13, 29]) Mark(DarkBrass, 5, (Half + x, Lintel + 80), (Half + x, Sill - 90));
        Angular(Brass, (Half - 14, Lintel), (Half + 58, Lintel), (Half + 46, Lintel + 56), (Half - 4, Lintel + 56));
        Block(Half - 10, Sill - 66, 62, 66, Brass, 10);
        Ball(Half + 21, Lintel + 26, 11, Velvet, 3);
    }

    void Dial() => At(0, DialY, () =>
    {
        // The box ends at y = 16, so the intersection leaves the upper half of the disc and a
        // strip of 16 below its centre, where the needle turns.
        var face = Oval(0, 0, DialRadius, DialRadius) & RoundBox(-200, -200, 400, 216, 0);
        // The horns come before the face, which covers their roots.
        BothSides(() =>
        {
            Pen.Cel(Tube((110, -56, 32), (176, -70, 25), (206, -116, 14), (194, -160, 3)), Horn, 4.5, 9);
            for (int i = 0; i < 3; i++) Mark(Horn.Shade(1.2), 3.5, (152 + i * 12, -88 - i * 6), (164 + i * 15, -68 - i * 8), (166 + i * 19, -42 - i * 11));
        });
        Pen.Cel(face.Moved(0, 0, 0, 1.15), Brass, 5, 8);
        Pen.Ink(face, 3);
        Pen.Fill(face, Linen);
        // Ten bands of 18 degrees fill the half circle from -180 at the left to 0 at the right, so
        // band 0 covers -180 to -162. Cutting out the inner oval leaves a ring between the radii
        // 92 and 136. With another number of bands the 18 has to change, here and in LiftCrater.
        for (int band = 0; band < Bands.Length; band++)
        {
            var field = Wedge(0, 0, DialRadius - 4, -180 + band * 18, -162 + band * 18) - Oval(0, 0, 92, 92);
            Pen.Fill(field, Hex(Bands[band]));
            Pen.Stroke(field, 3, Ink);
        }
        // Nineteen ticks stand 9 degrees apart: the even ones mark the borders between bands, the
        // odd ones their middles.
        for (int i = 1; i < 20; i++) Mark(Ink.Fade(.6), 2.5, Around(0, 0, 76, -i * 9), Around(0, 0, 86, -i * 9));
    });
}
