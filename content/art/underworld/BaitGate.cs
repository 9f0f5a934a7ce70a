/*
 * Draws a gateway that gains parts as the level rises. Draw paints the horns, Portal and Sign
 * inside one scaled group, while the kegs and the goblin stand outside it at sizes and places of
 * their own. Later calls cover earlier ones, so the order of the calls is the stacking order. Net
 * is handed to the goblin as the thing it holds.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A pair of jaws with a friendly sign. No hero has ever read the small print.</summary>
sealed class BaitGate(Pen pen, int level) : Lair(pen, level)
{
    const int NetFrom = 3, BulbsFrom = 5, HornsFrom = 8, KegsFrom = 12;

    public override void Draw()
    {
        Shadow(0, 180);
        Pen.Sized(0, 0, Grown(.7, 1), () =>
        {
            // The horns go first so that the arch, which reaches 146 to either side, covers their
            // roots at 110.
            foreach (int side in Level >= HornsFrom ? Sides : []) Cel(Tube((side * 110, -210, 30), (side * 178, -262, 21), (side * 172, -346, 2)), Bone, 5);
            Portal();
            Sign();
        });
        if (Level >= KegsFrom) Pen.Keg(-170, -26, 34, 3);
        if (Level >= NetFrom) (Manikin.Goblin with { Front = (-24, -46) }).Draw(Pen, Grown(142, 184), 14, 1.05, holding: Net);
    }

    void Portal()
    {
        var arch = Arch(0, 0, 146, 286);
        Cel(arch, Obsidian.Light(.5), 5.5, 16);
        Pen.Clip(arch, () => Pen.Stones(Face(-146, -286, 146, 0), Obsidian.Light(.8), 8, 6, .5));
        var way = Arch(0, 2, 92, 218);
        Pen.Ink(way, 4);
        Pen.GradientDown(way, Velvet.Shade(), Lava, Gold.Light());
        Pen.Clip(way, () =>
        {
            // The tips drop by i * i * 6, from y = -176 in the middle to -122 at the ends. The
            // rope below starts at the middle tip, so move the two together.
            for (int i = -3; i <= 3; i++) Cel(Cut((i * 28 - 15, -230), (i * 28 + 15, -230), (i * 26, -176 + i * i * 6, 0, 2)), Bone, 3, 4);
        });
        Rope((0, -176), (0, -128));
        Pen.Glow(0, -90, 150, Gold.Fade(.4));
        Pen.Thing(Things.Mug, 0, -92, 96, -8);
        Cel(Cut((-56, -14), (56, -14), (88, 24), (-88, 24)), Scarlet, 3.6, 4);
        Pen.Stroke(Cut((-36, -6), (36, -6), (50, 16), (-50, 16)), 3, Ink.Fade(.6));
    }

    void Sign() => Pen.At(0, -294, -5, 1, 1, () =>
    {
        Block(-134, -46, 134, 46, Velvet, 22);
        Pen.Text("GRATIS", -4, 18, 52, Gold.Light(), outline: 3);
        Pen.Text("*", 114, 0, 26, Linen);
        // Integer division pairs the bulbs into eight columns, and parity picks the upper or lower
        // edge. Bulb 11 falls in column 5, at x = 48, y = 44, and gets iron instead of a glow.
        for (int i = 0; i < (Level >= BulbsFrom ? 16 : 0); i++)
        {
            double x = -112 + i / 2 * 32, y = i % 2 == 0 ? -44 : 44;
            bool isBroken = i == 11;
            Ball(x, y, 7, isBroken ? Iron : Warm);
            if (!isBroken) Pen.Glow(x, y, 28, Gold.Fade(.6));
        }
    });

    void Net()
    {
        Pen.Cord(8, 4, FreshWood, (-18, -20), (-36, -104));
        Pen.Fill(Smooth((-62, -122), (-20, -130), (-2, -104), (-34, -102)), Linen.Fade(.5));
        Pen.Cord(Oval(-42, -124, 22, 19).Path, 7, 3, Linen);
    }
}
