/*
 * Paints the separate pieces of the lift: the two doors, the console and its buttons, the dial's
 * needle, the lamp, chain, name plate, swiping hand and liftboy. ElevatorParts calls one public
 * method per picture, on a fresh object, and fixes the picture's size, to which the coordinates
 * here are fitted. Door is the most involved: it mirrors DoorLeaf, which paints the panel, Flames
 * and HalfFace in turn. Pieces that turn or swing have their pivot at a fixed point of the
 * picture, which must stay there.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>What moves in the lift, and what is pressed.</summary>
sealed class LiftFittings(Pen pen) : SetPiece(pen)
{
    /// <summary>
    /// ChainLinks starts one period above its tile and runs for two, down to the lower edge. Links
    /// cut by the upper edge are thereby drawn whole, and tiles of this height join up.
    /// </summary>
    public const int DoorWidth = 400, DoorHeight = 1020, ChainWidth = 48, ChainPeriod = 72;

    /// <summary>Shut doors overlap by twice this much.</summary>
    const double Overlap = 9.5, FaceY = 430;

    static readonly SKColor Enamel = Hex(0x1F5E62), Ember = Hex(0xFF8A2A), Maw = Hex(0x4A1020);

    /// <summary>Half of a grinning brass face. The seam lies at x = 0.</summary>
    /// <param name="side">-1 for the left door.</param>
    public void Door(int side) => Pen.At(side < 0 ? DoorWidth - Overlap : Overlap, 0, 0, side, 1, () => DoorLeaf(side));

    /// <summary>
    /// Drawn as the right door, with x growing outward from the seam; Door passes side as the
    /// horizontal scale, which flips it for the left one. The clip cuts everything at x = 0, so a
    /// strip 9.5 wide beyond the seam stays unpainted, and the pictures must overlap by 19 for the
    /// seams to meet. The ink line on the seam also loses half its width here, and the other door
    /// supplies the rest.
    /// </summary>
    void DoorLeaf(int side) => Pen.Clip(RoundBox(0, 0, DoorWidth, DoorHeight, 0), () =>
    {
        Pen.GradientDown(RoundBox(0, 0, DoorWidth, DoorHeight, 0), Enamel.Shade(1.3), Enamel, Enamel.Shade(.9));
        // Twelve rays, 7 degrees wide and 15 apart, run from -86 to 86 and so fill the half circle
        // on this side of the seam.
        for (int i = 0; i < 12; i++)
        {
            var ray = Wedge(0, FaceY, 800, -86 + i * 15, -79 + i * 15);
            Pen.Fill(ray, Sea.Fade(.7));
            Pen.Stroke(ray, 3, Brass.Fade(.8));
        }
        Pen.Glow(0, DoorHeight, 520, Ember.Fade(.7));
        Pen.Cel(Oval(0, FaceY, 286, 286), Brass, 5, 8);
        Pen.Cel(Oval(0, FaceY, 266, 266), Velvet.Shade(.8), 3, 22);
        // Thirteen studs from straight up to straight down, at radius 276, the middle of the brass
        // ring between 266 and 286.
        for (int i = 0; i < 13; i++) At(0, FaceY, -90 + i * 15, 1, () => Ball(276, 0, 5, Glare, 1.6));
        // Flames come before the cord and the face, which lie over their feet and tips.
        Flames();
        Pen.Cord(RoundBox(-40, 36, 396, DoorHeight - 76, 26).Path, 20, 12, Brass);
        for (int i = 0; i < 12; i++) Ball(356, 78 + i * 78, 8, Brass.Light(1), 2.4);
        // Apart from the mirroring, this is where the two doors differ: the right one winks.
        At(0, FaceY, () => HalfFace(isWinking: side > 0));
        Mark(Ink, 9, (0, 0), (0, DoorHeight));
    });

    void Flames()
    {
        for (int layer = 0; layer < 2; layer++)
        {
            for (int i = 0; i < 4; i++)
            {
                var tongue = Smooth(Sharp(-44, 0), (-54, -56), (-22, -110), (-22, -150), Sharp(14, -200), (16, -150), (46, -104), (56, -50), Sharp(44, 0));
                // Layer 0 is the back row. The front row is shifted by 44, half the spacing, to
                // stand in the gaps, and is .4 lower: heights run from .9 to 1.38 behind and from
                // .5 to .98 in front. Its first tongue is centred on the seam, so each door shows
                // half of it.
                double x = 44 + i * 88 - layer * 44, height = .9 + i * .16 - layer * .4;
                Pen.Cel(tongue.Moved(x, 984, 0, 1, height), layer == 0 ? Velvet.Light(.4) : Ember, 4, 9);
                Pen.Fill(tongue.Moved(x, 984, 0, .5, height * .6), layer == 0 ? Ember : Gold.Light(1.4));
            }
        }
    }

    /// <summary>
    /// The head, chin, crest, mouth and nose are given as whole shapes across x = 0, and DoorLeaf's
    /// clip halves them. Their outlines thus run straight through the seam without closing there.
    /// Horn and ear are painted first, since the head must cover their roots.
    /// </summary>
    void HalfFace(bool isWinking)
    {
        Pen.Cel(Tube((110, -150, 46), (196, -210, 34), (216, -290, 19), (176, -352, 3)), Linen.Shade(.2), 5, 12);
        Rounded(Brass, Sharp(170, -66), (250, -100), Sharp(322, -140), (288, -30), Sharp(186, 50));
        Pen.Fill(Smooth(Sharp(200, -40), Sharp(290, -102), (262, -30), Sharp(204, 18)), DarkBrass);
        for (int i = 0; i < 3; i++) Mark(Linen.Shade(1.6), 4, (166 + i * 12, -216 - i * 26), (194 + i * 8, -206 - i * 32), (222 + i * 4, -194 - i * 40));
        Pen.Part(Smooth(Sharp(-50, 200), Sharp(50, 200), (40, 290), Sharp(0, 366), (-40, 290)), Material.Metal(DarkBrass));
        Pen.Part(Smooth((0, -204), (140, -168), (208, -40), (200, 80), (120, 190), (0, 250), (-120, 190), (-208, -40), (-140, -168)), Material.Metal(Brass),
            thickness: 130);
        Pen.Part(Smooth(Sharp(0, -118), (50, -162), Sharp(126, -172), (70, -204), (0, -214), (-70, -204), (-50, -162)), Material.Metal(DarkBrass), cast: .4);
        Pen.Glow(136, 14, 70, Velvet.Fade(.55), .7, SKBlendMode.SrcOver);
        var grin = Smooth(Sharp(-164, 44), (0, 88), Sharp(164, 44), (110, 150), (0, 194), (-110, 150));
        Pen.Ink(grin, 4);
        Pen.GradientDown(grin, Maw, Ember);
        Pen.Clip(grin, () =>
        {
            // The teeth follow the grin as it rises to the corner: their tips lie at y = 138, 134,
            // 122 and 102. Their upper ends are cut off by the clip.
            for (int i = 0; i < 4; i++) Angular(Linen, (i * 40, 60 - i * 12), (i * 40 + 40, 56 - i * 14), (i * 40 + 18, 138 - i * i * 4));
        });
        Mark(Ink, 6, (148, 28), (170, 40), (178, 62));
        if (isWinking) Pen.Line(12, (44, -26), (96, -50), (152, -40));
        else GlowingEye();
        // The brow comes after the eye so that it overlaps it. For the wink its middle drops by 30
        // and its outer end by 40.
        Pen.Cel(Tube((30, -72, 15), (92, isWinking ? -92 : -122, 16), (166, isWinking ? -88 : -128, 5)), DarkBrass, 4, 6);
        Rounded(Brass.Light(.5), (0, -50), (24, -6), (48, 30), (0, 60), (-48, 30), (-24, -6));
    }

    void GlowingEye()
    {
        var eye = Smooth(Sharp(42, -22), (80, -78), Sharp(158, -74), (122, -16));
        Pen.Ink(eye, 4.5);
        Pen.GradientDown(eye, Ember, Glare);
        Pen.Dot(98, -48, 10, 27, Ink);
        Pen.Glow(98, -48, 90, Ember.Fade(.4));
    }

    /// <summary>Room for three buttons, 140 apart around y = 270, above a speaking grille.</summary>
    public void Console() => At(85, 0, () =>
    {
        var plate = Smooth(Sharp(-72, 56), (-44, 24), Sharp(0, 8), (44, 24), Sharp(72, 56), Sharp(72, 540), (44, 572), Sharp(0, 590), (-44, 572),
            Sharp(-72, 540));
        Pen.Cel(plate, Brass, 5, 8);
        // The recess is 420 high, just three times the spacing of 140, and its middle is y = 270,
        // where the second button belongs.
        Coffer(-60, 60, 120, 420, Enamel);
        Ball(0, 36, 7, DarkBrass, 2.4);
        // The slits shrink from 80 to 26 wide, in step with the plate's pointed lower end.
        for (int i = 0; i < 4; i++) Mark(Ink, 6, (-40 + i * 9, 504 + i * 16), (40 - i * 9, 504 + i * 16));
    });

    /// <summary>
    /// Both states share their middle and radii, so swapping the pictures lights the button without
    /// moving it. One glow lies behind the button and a second over it.
    /// </summary>
    public void Button(bool isLit)
    {
        if (isLit) Pen.Glow(75, 75, 75, Lamplight);
        Ball(75, 75, 58, isLit ? Gold.Light(1.4) : Brass, 4.5);
        Ball(75, 75, 46, isLit ? Hex(0xFFC83A) : Enamel.Shade(1.2), 3);
        if (isLit) Pen.Glow(75, 75, 60, Glare.Fade(.5));
    }

    /// <summary>Points up, and turns around the picture's middle: from 90 degrees left at the first floor to 90 right at the last.</summary>
    public void Needle() => At(130, 130, () =>
    {
        // The tip lies 124 from the pivot, and the picture reaches 130 to each side, so the needle
        // stays inside it at any angle.
        Angular(Velvet, (-8, 0), (-4, -84), (-19, -78), (0, -124), (19, -78), (4, -84), (8, 0));
        Ball(0, 0, 19, Brass);
    });

    /// <summary>Swings around the middle of its upper edge.</summary>
    public void Lamp() => At(100, 0, () =>
    {
        // The order builds the lamp from the back: glow, chain, bulb, then the shade. The bulb
        // starts at y = 164 and the shade ends at 184, which tucks the bulb's top inside.
        Pen.Glow(0, 204, 96, Glare.Fade(.9), 1, SKBlendMode.SrcOver);
        Chain(0, 0, 110, Brass, 28);
        Pen.Cel(Oval(0, 196, 30, 32), Glare, 3, 0);
        Rounded(Enamel.Light(.6), Sharp(-58, 184), (-44, 140), (0, 116), (44, 140), Sharp(58, 184));
        for (int i = -3; i <= 3; i++) Ball(i * 18, 188, 8, Brass, 2.4);
    });

    /// <summary>Dark enamel in brass, for a line of text.</summary>
    public void Plate()
    {
        // The rounded corners end within the 44 by 30 border that ElevatorParts declares. A larger
        // radius or inset could push them out of it.
        Pen.Cel(RoundBox(5, 4, 148, 60, 18), Brass, 4, 4, false);
        Pen.Ink(RoundBox(13, 12, 132, 44, 11), 1.6);
        Pen.Fill(RoundBox(13, 12, 132, 44, 11), Hex(0x2E1424));
    }

    /// <summary>Two links, which join up with themselves when they are tiled.</summary>
    public void ChainLinks() => Chain(ChainWidth / 2.0, -ChainPeriod, 2 * ChainPeriod, Steel.Shade(.7), ChainPeriod / 1.5);

    /// <summary>A gloved finger that points up, between two arrows.</summary>
    public void SwipingHand() => At(130, 70, () =>
    {
        BothSides(() => Angular(Gold, (48, -42), (88, -42), (88, -60), (122, -32), (88, -4), (88, -22), (48, -22)));
        // Finger, fist and thumb are joined into one shape before painting, so no outline runs
        // between them. The cuff follows and covers the wrist.
        Pen.Cel(Tube((0, -44, 14), (0, 30, 16)) + Oval(18, 46, 42, 38) + Tube((-12, 56, 14), (-42, 24, 12)), Linen, 4.5, 8);
        foreach (int x in (int[])[18, 38]) Mark(Ink, 3.5, (x, 12), (x, 34));
        Block(-16, 76, 70, 26, Sea, 8);
    });

    public void Boy()
    {
        Pen.GroundShadow(170, 536, 120, 20, .8);
        Block(84, 462, 170, 72, Oak, 12);
        foreach (int x in (int[])[106, 212]) Block(x, 460, 20, 76, DarkOak, 3, 3);
        At(168, 498, -10, 1, () => Block(-22, -15, 44, 30, Linen, 4, 2.4));
        // The boy comes last, in front of the trunk. His place at y = 466 is just below its upper
        // edge at 462, so a change of the trunk's height has to move him too.
        Stand(166, 466, .68, figure => new LiftBoy(figure).Draw(isServing: false));
    }
}
