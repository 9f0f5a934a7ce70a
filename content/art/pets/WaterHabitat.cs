using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The bottom of the sea: a giant shell to sit in, a wreck, and the plug that must never be pulled.</summary>
sealed class WaterHabitat() : Habitat("water")
{
    static readonly SKColor Shallows = Hex(0x6CD8D0), Depths = Hex(0x1E5E96), Sand = Hex(0xEED8A0), Shell = Hex(0xF8B0A4), Coral = Hex(0xF0645A);
    static readonly SKColor Kelp = Hex(0x3E9A62);

    protected override void Draw(Pen pen, bool isWide)
    {
        Air(pen, Shallows, Depths.Light(.3), Depths, Depths);
        foreach (int x in (ReadOnlySpan<int>)[500, 1300, 2000]) pen.Shaft(x, -200, 1.25, 1.5, 1250, Cream, .3, 120);
        DrawWreck(pen, 420, 940);
        if (isWide) LandBeyond(pen, 960, 50, 4, 380, Depths.Mix(Shallows, .22), Depths.Mix(Shallows, .22));
        pen.Fill(Ridge(Width, 960, 50, 4, 380, Height), Depths.Mix(Shallows, .22));
        if (isWide) LandBeyond(pen, 1050, 24, 9, 600, Sand.Mix(Shallows, .5), Sand, Sand.Shade(.9));
        pen.Meadow(Ridge(Width, 1050, 24, 9, 600, Height + 20), 3, Sand.Mix(Shallows, .5), Sand, Sand.Shade(.9), 70);
        for (int i = 0; i < 9; i++) pen.Fish(1500 + i % 3 * 116 + i / 3 * 40, 190 + i / 3 * 66 + i % 3 * 14, mirrored: i == 4);
        DrawShell(pen);
        DrawPlug(pen, 1900, 1100, isWide);
        if (isWide) DrawSea(pen);
        BothSides(pen, side =>
        {
            for (int i = 0; i < 5; i++) DrawKelp(pen, 900 + i * 90, 1200 + i * 64, 500 + i * 110 + side * 60, i);
        });
        foreach (var (x, y, size) in new[] { (660, 1090, 1.3), (460, 1110, .9), (2180, 1090, 1.0) }) DrawCoral(pen, x, y, size);
        pen.At(860, 1350, 14, 1, .6, () => pen.Star(64, Gold, 5));
        for (int i = 0; i < 36; i++) pen.Stroke(Oval(Dice.At(3, i) * Width, Dice.At(4, i) * 1000, 7 + i % 4 * 5, 7 + i % 4 * 5), 3, Cream.Fade(.55));
    }

    /// <summary>Up to where the light comes from, and more weeds on the ground.</summary>
    static void DrawSea(Pen pen)
    {
        Knot[] waves = [.. Enumerable.Range(0, 32).Select(i => new Knot(i * 90 - 60, -215 + i % 2 * 26))];
        pen.Fill(Smooth([Sharp(-60, -Beyond), .. waves, Sharp(Width + 170, -Beyond)]), Shallows.Mix(Cream, .75));
        pen.Stroke(Curve(false, waves), 12, Cream);
        BothSides(pen, side =>
        {
            for (int i = 0; i < 4; i++) DrawKelp(pen, 1390 + i * 96, 1150 + i % 2 * 90, 420 + i * 70 + side * 50, i);
        });
        foreach (var (x, y, size) in new[] { (300, 1800, 1.1), (2240, 1840, 1.2), (1500, 1780, .8) }) DrawCoral(pen, x, y, size);
    }

    static void DrawWreck(Pen pen, double x, double foot) => pen.At(x, foot, -14, 1, 1, () =>
    {
        var far = Depths.Shade(.4);
        pen.Fill(Polygon(1, 4, (-330, -220), (-170, -220), (-160, -150), (260, -150), (400, -230, -40), (220, 60), (-260, 60)), far);
        pen.Fill(Strip(26, 14, (20, -140), (20, -620)), far);
        pen.Fill(Polygon(2, 6, (-130, -540), (170, -540), (150, -340), (90, -400), (30, -300), (-40, -390), (-110, -330)), far.Fade(.7));
        for (int hole = -1; hole <= 1; hole++) pen.Dot(hole * 120, -80, 20, 20, Shallows.Fade(.5));
    });

    static void DrawShell(Pen pen) => pen.At(Middle, 1130, () =>
    {
        pen.GroundShadow(30, 130, 680, 90, .7);
        foreach (int turn in (ReadOnlySpan<int>)[-50, 50, -38, 38, -25, 25, -13, 13, 0])
            pen.At(0, 0, turn, 1, 1, () => pen.Cel(Tube((0, 0, 20), (0, -380, 62), (0, -700 + Math.Abs(turn) * 2.4, 96)), Shell, 5, 18));
        pen.Glow(0, -300, 480, Cream.Fade(.85), 1, SKBlendMode.SrcOver);
        pen.Cel(Puff(0, 70, 500, 100, 3, 20, .6), Shell.Shade(.4), 6, 18);
        pen.Cel(Blob(0, 34, 460, 70, 2, .01, 14), Cream, 3, 10);
    });

    static void DrawPlug(Pen pen, double x, double foot, bool isWide)
    {
        pen.Cel(Oval(x, foot, 150, 46), Slate.Light(1.6), 6);
        pen.Cel(Polygon(1, 1, (x - 116, foot - 56, -12), (x + 116, foot - 56), (x + 100, foot + 2, -26), (x - 100, foot + 2)), Night.Light(.4), 6);
        pen.Cel(Oval(x, foot - 58, 116, 30), Slate, 4);
        for (int link = 0; link < (isWide ? 32 : 26); link++)
            pen.Cord(Oval(x + Math.Sin(link * .2) * 70 + link * 5, foot - 90 - link * 46, link % 2 == 0 ? 17 : 5, 29).Path, 14, 7, Slate.Light(2));
    }

    static void DrawKelp(Pen pen, double x, double foot, double height, int seed) => pen.Cel(Tube((x, foot, 12), (x - 34, foot - height * .25, 30),
        (x + 26, foot - height * .5, 30), (x - 30, foot - height * .76, 22), (x + 10, foot - height, 3)), Kelp.Shade(seed % 3 * .45), 5, 12);

    static void DrawCoral(Pen pen, double x, double foot, double size) => pen.Sized(x, foot, size, () =>
    {
        var coral = Tube((0, 0, 24), (4, -100, 18), (-6, -210, 15));
        foreach (int side in Sides) coral += Tube((0, -40 + side * 14, 16), (side * 70, -80, 15), (side * 90, -160 + side * 20, 14));
        foreach (int side in Sides) coral += Tube((0, -110, 12), (side * 36, -140, 12), (side * 44, -190, 11));
        pen.GroundShadow(10, 10, 110, 20, .6);
        pen.Cel(coral, Coral, 5, 8);
    });
}
