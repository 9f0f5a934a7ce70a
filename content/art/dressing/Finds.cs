/*
 * Paints two scenes of 900 by 860, a door and a nest, which share a middle line and a ground line,
 * and an icon of an open lock. Both scenes put a glow behind the place of the find. The door's
 * face is a creature of its own: it fills a Figure with eyes, brows, mouth and drops around the
 * origin, and DrawDoor then sets that figure on the wood.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>What a new key or egg is shown before: a worried door, and a nest between two geese. The find lies at 450, 560; an open lock stands in for a key that is not needed.</summary>
[Draws("find")]
sealed class Finds : ListedPainter
{
    const double Middle = 450, Ground = 830;

    static readonly SKColor Straw = Hex(0xE0B84E), Oak = Hex(0x8A5730);

    public Finds()
    {
        Add("door", new(900, 860), DrawDoor);
        Add("nest", new(900, 860), DrawNest, overflow: new(60, 0, 60, 0));
        Add("openlock", new(400, 400), pen => pen.Icon(Things.LockOpen, 200, 210, 300, 8));
    }

    /// <summary>
    /// Only the two corners on the ground are sharp. The curve leaves the upright sides at top +
    /// half: for the door, 270 wide to either side, at 96 + 270 = 366.
    /// </summary>
    static Shape Arch(double half, double top) =>
        Smooth(Sharp(Middle - half, Ground), (Middle - half, top + half), (Middle - half * .7, top + half * .3), (Middle, top), (Middle + half * .7, top + half * .3),
            (Middle + half, top + half), Sharp(Middle + half, Ground));

    static void DrawDoor(Pen pen)
    {
        const int ArchStones = 9;
        var door = Arch(270, 96);
        pen.Cel(door, Oak, 6, 16);
        pen.Clip(door, () =>
        {
            for (int plank = -2; plank <= 3; plank++) pen.Line(Ink.Fade(.55), 6, (Middle - 45 + plank * 90, 80), (Middle - 42 + plank * 90, 460), (Middle - 46 + plank * 90, Ground));
            // The iron bands are 10 wider than the door on either side; the clip trims them to its
            // outline.
            foreach (double y in (ReadOnlySpan<double>)[470, 700])
            {
                pen.Cel(RoundBox(Middle - 280, y, 560, 40, 8), Hex(0x4A4E5C), 4, 5);
                for (int rivet = -3; rivet <= 3; rivet++) pen.Cel(Blob(Middle + rivet * 76, y + 20, 8, 8), Hex(0x9AA4B4), 3, 2);
            }
            pen.Glow(Middle, 570, 330, Hex(0xFFC84A).Fade(.95));
        });
        foreach (int side in Sides)
            for (int row = 0; row < 4; row++) DrawStone(pen, Middle + side * 306, Ground - 58 - row * 114, 0, row + side);
        // The posts end at about 372, where the arch takes over around the height 374. Nine stones
        // share the upper half circle, 20° each, from 190° to 350°; the middle one (i = 4) stands
        // at 270°, the top, since y grows downwards.
        for (int i = 0; i < ArchStones; i++)
        {
            double angle = 180 + (i + .5) * 180 / ArchStones;
            DrawStone(pen, Middle + 306 * Figure.Cos(angle), 374 + 306 * Figure.Sin(angle), angle, i + 7);
        }
        var face = new Figure(pen.Dice) { ContourWidth = 3 };
        new WorriedFace(face).Draw();
        pen.Figure(face, Middle, 250, 1);
    }

    static void DrawStone(Pen pen, double x, double y, double turn, int seed) => pen.At(x, y, turn, 1, 1, () =>
        pen.Cel(Polygon(seed, 2.5, (-46, -52, 0, 14), (48, -58, 0, 14), (48, 58, 0, 14), (-46, 52, 0, 14)), Hex(0xA9A2B4).Shade(Dice.At(seed, 4) * .5), 6, 11));

    static void DrawNest(Pen pen)
    {
        const double Rim = 716;
        pen.Glow(Middle, 520, 380, Hex(0xFFE9A0).Fade(.9));
        pen.Goose(260, 720, 2.1, 2);
        pen.Goose(650, 730, 1.9, 4, mirrored: true);
        pen.Cel(Smooth((Middle - 300, Rim), (Middle, Rim - 66), (Middle + 300, Rim), (Middle + 220, Ground - 10), (Middle, Ground + 16), (Middle - 220, Ground - 10)), Straw.Shade(.5), 6, 16);
        pen.GradientDown(Oval(Middle, Rim - 8, 224, 42), DarkWood, Hex(0x8A5A24));
        for (int i = 0; i < 90; i++)
        {
            // Steps of 137.5° scatter the straws evenly round the rim. Only those on the near half
            // (sine above 0) get a depth, which lowers them and pulls them inwards over the front
            // of the nest: a depth of .5 gives a reach of 237 and 31 further down.
            double angle = i * 137.5;
            double depth = Figure.Sin(angle) > 0 ? pen.Dice.Next() : 0;
            double reach = 262 - depth * 50;
            pen.At(Middle + reach * Figure.Cos(angle), Rim + 50 * Figure.Sin(angle) + depth * 62, -22 * Figure.Cos(angle) * Figure.Sin(angle) + pen.Dice.Swing(20), 1, 1,
                () => pen.Cel(Brush(13, (-58, -3), (0, 4), (58, -3)), Straw.Light(pen.Dice.Between(-.6, 1.2)), 2.6, 2, rim: false));
        }
    }

    sealed class WorriedFace(Figure figure) : Creature(figure)
    {
        public void Draw()
        {
            foreach (int side in FarAndNear)
            {
                Eye(side * 74, 0, 56, Mood.Scared, side, Hex(0x3F8FD8), Oak);
                Brow(side * 82, -78, 104, -22, side, Hex(0x3A2415));
            }
            Line(11, (-62, 100), (-30, 86), (0, 98), (30, 86), (62, 100));
            foreach (var (x, y) in new[] { (176, 10), (204, 84), (-188, 56) })
                Part(Smooth(Sharp(x, y - 30), (x + 17, y + 6), (x, y + 22), (x - 17, y + 6)), Crystal(0x8CD0F0), ink: 4, cast: .3);
        }
    }
}
