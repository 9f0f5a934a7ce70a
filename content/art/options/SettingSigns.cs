/*
 * Pairs each name with the action that paints its icon and lists them all at one size. Some signs
 * are painted here, the rest are taken from Things. The methods here paint about the origin,
 * within roughly 50 to each side, and leave centring and scaling to pen.Icon.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Icons of the options' tabs and rows that no other screen has: "setting/audio".</summary>
[Draws("setting")]
sealed class SettingSigns : ListedPainter
{
    const int Side = 128;

    public SettingSigns()
    {
        (string, Action<Pen>)[] signs =
        [
            ("display", Painting), ("audio", Horn), ("account", Things.Key), ("language", Tongues), ("brightness", Sun), ("colours", Palette), ("copy", Sheets),
            ("chosen", Things.Check), ("sparkle", Things.Sparkles), ("board", Things.Newspaper), ("gallery", Things.Camera), ("crier", Things.Scroll),
            ("films", Things.Television), ("cellar", Things.Mug), ("live", Things.Mask),
        ];
        // An icon is centred at 64 and sized to 115.2. The loop gives each action its own sign, so
        // it still paints the right one when it runs later.
        foreach (var (name, sign) in signs) Add(name, new(Side, Side), pen => pen.Icon(sign, Side / 2.0, Side / 2.0, Side * .9));
    }

    static void Sheets(Pen pen)
    {
        pen.Cel(RoundBox(-42, -46, 58, 70, 6), DarkParchment, 4, 4);
        pen.Cel(RoundBox(-16, -24, 58, 70, 6), Parchment, 4, 4);
        for (int line = 0; line < 3; line++) pen.Line(4, (-4, -6 + line * 16), (30, -6 + line * 16));
    }

    static void Painting(Pen pen)
    {
        // One shape is both the sky and the clip, so the hills, which reach down to 58, stop at
        // the frame.
        var view = RoundBox(-36, -26, 72, 52, 2);
        pen.Cel(RoundBox(-48, -38, 96, 76, 6), Gold, 4, 4);
        pen.Cel(view, Hex(0x86C3E4), 2.5, 0);
        pen.Dot(18, -10, 8, 8, Warm);
        pen.Clip(view, () => pen.Fill(Oval(-18, 28, 34, 30) + Oval(26, 32, 30, 22), Leaf));
    }

    static void Horn(Pen pen)
    {
        pen.Cel(Smooth(Sharp(-46, -7), (-14, -12), Sharp(18, -38), Sharp(18, 38), (-14, 12), Sharp(-46, 7)), Gold, 4, 6);
        pen.Cel(Oval(18, 0, 10, 38), DarkGold, 3.5, 3);
        pen.Cord(11, 5, Parchment, (40, -22), (47, 0), (40, 22));
    }

    static void Tongues(Pen pen)
    {
        // Box and tail are joined before painting and so get one outline with no seam between
        // them.
        pen.Cel(RoundBox(-48, -44, 62, 52, 14) + Polygon(1, 0, (-38, 0), (-40, 24), (-18, 0)), Parchment, 4, 4);
        pen.Text("A", -19, -6, 38, Ink);
        pen.Cel(RoundBox(-8, -14, 58, 50, 14) + Polygon(1, 0, (40, 30), (42, 50), (20, 30)), Sea.Light(.5), 4, 4);
        pen.Text("Ö", 21, 26, 34, Parchment);
    }

    static void Sun(Pen pen)
    {
        // The feet of the rays, at 26, lie inside the disc of 27 painted after them.
        for (int ray = 0; ray < 8; ray++)
            pen.At(0, 0, ray * 45, 1, 1, () => pen.Cel(Polygon(1, 0, (-10, -26), (0, -50, 0, 3), (10, -26)), Hex(0xF09A28), 3.5, 0));
        pen.Cel(Oval(0, 0, 27, 27), Gold, 4, 6);
    }

    static void Palette(Pen pen)
    {
        // The thumb hole's middle lies about on the rim, so it bites a notch out of the edge.
        pen.Cel(Blob(0, 0, 48, 40) - Oval(32, 32, 17, 17), Hex(0xD8A860), 4, 6);
        foreach (var (x, y, paint) in (ReadOnlySpan<(int, int, uint)>)[(-26, 6, 0xC8402F), (-12, -19, 0x4E9A3B), (18, -17, 0x3F7FC8), (-4, 22, 0xFFF3CE)])
            pen.Cel(Oval(x, y, 10, 9), Hex(paint), 2, 2);
    }
}
