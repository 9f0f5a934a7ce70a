/*
 * Paints the hazards of a room, each public method a scene of its own around the middle. Hole
 * fills the whole area and Lava everything below its shore, Water is a see-through layer, and the
 * others place separate props. The stepping stones lie where Lava paints its pool, so they have to
 * be painted after it. Pit and WarningSign are pieces that the scenes move into place with At.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>What is wrong with the floor in some rooms. The origin is the middle of the room.</summary>
sealed class Hazards(Pen pen) : Stagecraft(pen)
{
    /// <summary>So far the lava goes on below the room, for tall phones.</summary>
    public const int Deep = 600;

    const int Reach = ThemeRoom.Width / 2, Half = ThemeRoom.Height / 2 + ThemeRoom.Bleed;

    static readonly SKColor Masonry = Hex(0x847C98), Basalt = Hex(0x5A4A54), Crust = Hex(0x9A2C18), Mud = Hex(0x7A5238);

    /// <summary>A whole cellar of its own, with the pit where the camera falls.</summary>
    public void Hole()
    {
        const int Foot = 20;
        var scene = new SKRect(-Reach, -Half, Reach, Half);
        Pen.Box(-Reach, -Half, Reach * 2, Half * 2, Masonry.Shade(1.2));
        // The with expression makes a copy, so the wall stops at the floor while scene stays whole
        // for the light at the end.
        Courses(scene with { Bottom = Foot }, 170, 80, Masonry);
        Plane(new Arch(200, 600).Outline().Moved(0, Foot), Teal.Darker(.5), () => Pen.Glow(0, -100, 420, Teal.Lighter(.4)));
        foreach (var (x, y, turn, _) in new Arch(200, 600).Steps(110, 38)) At(x, y + Foot, turn, 1, () => Pen.Cel(Box(-54, -40, 54, 40, 14), Stone, 4.5, 9));
        Plane(RoundBox(-Reach, Foot, Reach * 2, Half, 0), Stone.Shade(.6), () =>
        {
            // Joints fan out from 190 to 560 apart, and the gaps between the cross joints grow
            // from 80 to 330, so the floor seems to come forward.
            for (int joint = -8; joint <= 8; joint++) Line(Pitch.Fade(.4), 7, (joint * 190, Foot), (joint * 560, Half));
            foreach (int y in (int[])[100, 220, 400, 650, 980]) Line(Pitch.Fade(.4), 7, (-Reach, y), (Reach, y));
        });
        // The pit lies 90 higher here than in its own numbers: its middle at 450 ends up at 360.
        At(0, -90, Pit);
        foreach (int side in Sides)
        {
            Pen.Torch(side * 520, -260, 3.4);
            Lamp(side * 520, -340, 300, Lamplight);
        }
        At(-760, 230, -5, 1.1, WarningSign);
        Part(Tube((620, 330, 12), (720, 60, 10)), Timber);
        Part(Poly((716, 66), (890, 170), (672, 170)), Brick, () => Pen.Thing(Things.Skull, 750, 134, 64));
        Illuminate(scene, Hex(0x5C5088), light => light.Glow(0, 100, 1900, Hex(0xFFE4BC), .66));
    }

    public void Lava()
    {
        const int Shore = 300;
        // Built once and reused, since the shore gets random heights: a second build would not
        // match the strokes, the fill and the clip. The lower corners lie 20 past the deepest
        // edge, which keeps the outline out of sight there.
        var pool = Smooth([Sharp(-Reach - 20, Half + Deep + 20), .. Enumerable.Range(-8, 17).Select(i => new Knot(i * 200, Shore + Dice.Swing(16))), Sharp(Reach + 20, Half + Deep + 20)]);
        Pen.GradientDown(RoundBox(-Reach, -100, Reach * 2, Shore + 140, 0), Orange.Fade(0), Orange.Fade(.55));
        // A stroke is centred on its outline; the fill that follows covers the inner half and
        // leaves a dark rim of 17 outside.
        Pen.Stroke(pool, 34, Crust.Darker(.5));
        Pen.GradientDown(pool, Hex(0xFF8420), Hex(0xE8401A), Hex(0xFF8420), Hex(0xC8281A));
        Pen.Stroke(pool, 10, Yellow);
        Pen.Clip(pool, () =>
        {
            for (int i = 0; i < 70; i++)
            {
                double x = Dice.Swing(Reach);
                double y = Dice.Between(Shore + 20, Half);
                // Crusts grow toward the viewer: about 26 to 64 at y 320, but 64 to 160 at y 800.
                double size = y * Dice.Between(.08, .2);
                Fill(Blob(x, y + 4, size * 1.15, size * .26, i, .2), Yellow.Fade(.7));
                Fill(Blob(x, y, size, size * .2, i, .2), Crust);
            }
        });
        // The box cuts each disc 10 below its centre, which leaves a dome on the surface. Sizes
        // have to stay within 90, or the box trims the sides as well.
        foreach (var (x, y, size) in new[] { (-760, 370, 44), (420, 380, 36), (860, 420, 54), (-420, 720, 50), (560, 860, 60) })
            Part(Disc(x, y, size) & Box(x - 90, y - 90, x + 90, y + 10), Glossy(Yellow));
        foreach (var (x, y) in new[] { (-1020, 340), (-640, 330), (300, 320), (680, 340), (1060, 350) }) At(x, y, 0, Dice.Between(.8, 1.2), new PanelFittings(Pen).Fire);
    }

    /// <summary>A stool and a cushion are among them.</summary>
    public void SteppingStones()
    {
        // Listed from far to near, with size growing from 96 to 240; each stone is built up from a
        // glow, a dark side and a raised top.
        foreach (var (x, y, size) in new[] { (60, 320, 96), (-90, 386, 124), (120, 490, 160), (-90, 660, 200), (100, 890, 240) })
        {
            Fill(Blob(x, y + 26, size * 1.14, size * .34, size, .04), Warm.Fade(.8));
            Part(Blob(x, y + 16, size, size * .3, size, .05), Basalt.Darker(.3));
            Part(Blob(x, y - 6, size, size * .27, size, .05), Basalt.Lighter(.15));
        }
        At(-430, 390, 12, 1, () =>
        {
            foreach (int side in Sides) Part(Tube((side * 50, -130, 13), (side * 70, 0, 12)), Timber);
            Part(Box(-96, -170, 96, -120, 22), Red);
            At(70, 10, 0, .5, new PanelFittings(Pen).Fire);
        });
    }

    /// <summary>What is seen below the surface as the room fills.</summary>
    public void Water()
    {
        Pen.GradientDown(RoundBox(-Reach, -Half, Reach * 2, Half * 2, 0), Teal.Fade(.15), Blue.Darker(.3).Fade(.4));
        for (int i = 0; i < 90; i++) At(Dice.Swing(Reach), Dice.Swing(Half), () => Fill(Brush(9, (-110, 0), (-40, -14), (40, 12), (110, 0)), White.Fade(.22)));
        for (int i = 0; i < 70; i++) At(Dice.Swing(Reach), Dice.Swing(Half), 0, Dice.Between(.4, 1.3), () => Pen.Stroke(Oval(0, 0, 18, 18), 4, White.Fade(.55)));
        foreach (var (x, y, colour) in new[] { (-620, 300, Orange), (540, 90, Yellow), (-260, -220, Pink), (760, -380, Orange), (300, 720, Pink) })
        {
            // Fish are drawn facing right, and the sign turns them toward the middle: x -620 gives
            // 1, x 540 gives -1. An x of 0 would squeeze the fish to no width.
            Pen.At(x, y, 0, -Math.Sign(x), 1, () =>
            {
                Part(Poly((-50, 0), (-120, -46), (-120, 46)), colour);
                Striped(Disc(0, 0, 78, 50), colour, White.Fade(.6), 16);
                Eye(40, -10, 16, (.6, 0));
            });
        }
    }

    /// <summary>Stands around the monster that is not finished.</summary>
    public void BuildingSite()
    {
        At(-760, 420, WarningSign);
        At(470, 430, () =>
        {
            Shadow(0, 0, 180);
            foreach (int side in Sides) Part(Box(side * 160 - 14, -270, side * 160 + 14, 0), Timber);
            foreach (int y in (int[])[-240, -130]) Striped(Box(-220, y, 220, y + 64), Yellow, Pitch, 36, 30);
            Pen.Sized(160, -310, 2.6, () => Pen.Lantern(0, 0));
        });
        Part(Blob(-560, 450, 110, 26, 3, .2), Glossy(Green));
        At(-620, 410, 76, 1, () => Part(Taper(-50, 50, 50, 44), Steel, () => Pen.Box(-60, -20, 120, 44, Green)));
    }

    /// <summary>Mud around the origin, with what is left of three houses.</summary>
    public void Wallow()
    {
        Part(Blob(0, 20, 490, 110, 5, .07, 16), Glossy(Mud), () => Pen.Stroke(Oval(0, 16, 330, 62), 8, Mud.Lighter(.25)));
        // All twelve straws turn about one point, and both ends of each are drawn from Dice anew,
        // so they spread like a loose sheaf.
        for (int i = 0; i < 12; i++) At(-420, 10, Dice.Swing(50), 1, () => Cord(Yellow, 4, (Dice.Swing(30), 20), (Dice.Swing(30), -90)));
        foreach (int turn in (int[])[-70, -100, -50]) At(400, 20, turn, 1, () => Part(Tube((0, -90, 9), (4, 80, 11)), Timber));
        foreach (var (x, turn) in new[] { (-250, 12), (270, -16) }) At(x, 100, turn, 1, () => Part(Box(-46, -24, 46, 24), Brick));
    }

    void Pit()
    {
        // Corners alternate between an outer and an inner oval for a broken edge. 22 steps of 16.4
        // degrees come to 360.8, about one full turn; the count has to be even, or two outer
        // corners meet at the join.
        var rim = Smooth([.. Enumerable.Range(0, 22).Select(i => Sharp(Figure.Cos(i * 16.4) * (i % 2 == 0 ? 680 : 600), 450 + Figure.Sin(i * 16.4) * (i % 2 == 0 ? 290 : 250)))]);
        // Cracks are laid out on circles and flattened by .43, about the rim's own ratio of 290 to
        // 680. They start at 600, the inner radius of the rim, and come before the pit, which
        // covers their inner ends.
        foreach (int angle in (int[])[10, 60, 130, 170, 215, 320])
            Pen.At(0, 450, 0, 1, .43, () => Line(9, Around(0, 0, 600, angle), Around(0, 0, 780, angle + 5) with { Sharp = true }, Around(0, 0, 930, angle - 2)));
        Plane(rim, Masonry.Shade(.9), () =>
        {
            Courses(rim.Bounds, 130, 54, Masonry.Shade(.5));
            Pen.GradientDown(rim, Pitch.Fade(.1), Pitch.Darker(.6), Pitch.Darker(.8));
            foreach (var (x, y, size) in new[] { (-300, 440, 30), (290, 410, 24), (30, 490, 17) }) Eyes(x, y, size, (0, -.8), .3, Pitch, 16, Orange);
        });
        Pen.Stroke(rim, 9, Ink);
        // Painted after the rim's outline, so that the cloth laps over the edge; the part that
        // hangs below 214 is darkened.
        Part(Smooth(Sharp(-130, 110), Sharp(130, 110), Sharp(160, 214), Sharp(150, 380), Sharp(80, 340), Sharp(20, 400), Sharp(-50, 344), Sharp(-150, 390), Sharp(-160, 214)), Brick, () =>
        {
            foreach (int side in Sides) Line(Gold, 10, (side * 104, 110), Sharp(side * 132, 214), (side * 124, 390));
            Pen.GradientDown(Box(-170, 214, 170, 400), Pitch.Fade(.3), Pitch.Fade(.8));
        });
    }

    void WarningSign()
    {
        Shadow(0, 0, 90);
        Part(Box(-13, -300, 13, 0), Timber);
        Part(Poly((0, -500, 0, 20), (150, -240, 0, 20), (-150, -240, 0, 20)), Red);
        Plane(Poly((0, -440), (100, -268), (-100, -268)), Cream, () => Pen.Text("!", 0, -284, 140, Pitch));
    }
}
