/*
 * Paints the fire pets' habitat from back to front: sky, mountains, volcano and kettle, the lava
 * lake, the rock in the middle, then the columns and the marshmallow in front. Habitat's public
 * Draw calls the Draw here and sets isWide from the clip. The wide additions reuse DrawRange and
 * DrawColumn with places outside the picture, and each comes at its own depth in the sequence.
 * Many shapes are measured from Middle, through BothSides or directly, so they keep their places
 * around the rock.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A volcano at night with a kettle on it, and a warm dark rock to lie on.</summary>
sealed class FireHabitat() : Habitat("fire")
{
    static readonly SKColor Basalt = Hex(0x40385E), Lava = Hex(0xFF7A2A), Molten = Hex(0xFFD45A), Haze = Hex(0x8A3A5C), Enamel = Hex(0x4CB0B0);

    protected override void Draw(Pen pen, bool isWide)
    {
        Air(pen, Night, Cool, Haze, Lava, Lava);
        if (isWide) DrawRange(pen, [(-450, 600), (3010, 640)]);
        // Each mountain spreads 420 to either side. The inner ones end at 620 + 420 = 1040 and
        // begin at 2000 - 420 = 1580, which leaves the gap where the volcano's peak stands.
        DrawRange(pen, [(200, 560), (620, 680), (2000, 640), (2420, 520)]);
        // Before the volcano, so that the glow remains only around its peak.
        pen.Glow(Middle, 430, 520, Lava.Fade(.6));
        DrawVolcano(pen);
        DrawKettle(pen, Middle, 396);
        // Shares its first four numbers and its colours with the ridge in the next line, so that
        // lake and surroundings meet at the picture's edges.
        if (isWide) LandBeyond(pen, 1030, 10, 2, 400, Molten, Lava, Brick);
        pen.GradientDown(Ridge(Width, 1030, 10, 2, 400, Height + 20), Molten, Lava, Brick);
        for (int i = 0; i < 46; i++)
        {
            // One throw sets both place and size: at 0 a patch lies at 1060 and is 40 by 6, at 1
            // it lies at 1440 and is 150 by 24. Nearer patches therefore look larger.
            double depth = Dice.At(6, i);
            pen.Fill(Blob(Dice.At(5, i) * Width, 1060 + depth * 380, 40 + depth * 110, 6 + depth * 18, i, .2), (i % 2 == 0 ? Molten : Brick.Shade()).Fade(.7));
        }
        // The rock is two blobs with the same number and roughness, so that their outlines match.
        // The darker one, a little larger and 54 lower, shows beneath the upper one as the rock's
        // side.
        pen.Cel(Blob(Middle, 1206, 900, 146, 3, .05, 16), Basalt.Shade(), 7, 20);
        pen.Cel(Blob(Middle, 1152, 880, 122, 3, .05, 16), Basalt.Light(.5), 4, 12);
        foreach (int x in (ReadOnlySpan<int>)[-640, -260, 330, 690])
            pen.Line(Lava, 6, (Middle + x, 1126), (Middle + x * 1.1 + 20, 1170), (Middle + x * 1.04, 1212));
        // The distances from 950 to 1230 keep the columns near the edges. They are listed with the
        // farthest foot first, so nearer ones cover them, and side makes the tops differ by 80
        // between left and right.
        BothSides(pen, side =>
        {
            foreach (var (x, top, foot) in new[] { (1200, 520, 1200), (1070, 700, 1220), (950, 900, 1230), (1230, 1120, 1470), (1080, 1270, 1470) })
                DrawColumn(pen, x, top + side * 40, foot);
        });
        if (isWide) DrawShore(pen);
        DrawMarshmallow(pen);
        Motes(pen, 70, 5, Molten, isWide);
    }

    static void DrawRange(Pen pen, (int X, int Top)[] mountains)
    {
        // x places the mountain and is also Polygon's first number, so moving a mountain can
        // change its outline too.
        foreach (var (x, top) in mountains)
            pen.GradientDown(Polygon(x, 8, (x - 420, 1020, 30), (x - 40, top), (x + 40, top + 10, 30), (x + 420, 1020)), Cool.Mix(Haze, .3), Haze);
    }

    static void DrawShore(Pen pen)
    {
        BothSides(pen, side =>
        {
            // Distances from the middle again: the innermost column, at 1430 and 90 wide to each
            // side at its foot, stays clear of the picture's edge at 1280.
            foreach (var (x, top, foot) in new[] { (1660, 600, 1180), (1430, 760, 1210), (1560, 940, 1290) }) DrawColumn(pen, x, top + side * 40, foot);
        });
        foreach (var (x, y, width) in new[] { (460, 1640, 260), (1980, 1600, 210), (1250, 1760, 320), (2380, 1820, 240), (160, 1850, 200) })
        {
            // Built like the big rock, a dark blob 24 below a lighter one. Both take x as their
            // number, which gives each stone an outline of its own, shared by its two layers.
            pen.Cel(Blob(x, y + 24, width, width * .27, x, .05, 16), Basalt.Shade(), 6, 16);
            pen.Cel(Blob(x, y, width * .97, width * .23, x, .05, 16), Basalt.Light(.5), 4, 10);
        }
    }

    static void DrawVolcano(Pen pen)
    {
        var cone = Polygon(3, 7, (480, 1060, 70), (1130, 430, 12), (1430, 430, 70), (2080, 1060));
        pen.Cel(cone, Basalt, 6, 44);
        // The streaks fan out from 36 apart at the top to 220 at the foot, without regard to the
        // slope; the clip cuts them off at the cone. Those left of the middle are light, the
        // others dark.
        pen.Clip(cone, () =>
        {
            for (int i = -3; i <= 3; i++)
                pen.Fill(Polygon(i, 9, (Middle + i * 36, 450), (Middle + i * 120 + 30, 760), (Middle + i * 220 + 90, 1060), (Middle + i * 220 - 20, 1060),
                    (Middle + i * 110 - 10, 780)), (i < 0 ? Basalt.Light(.5) : Basalt.Shade(.7)).Fade(.7));
            pen.Glow(Middle, 1100, 900, Lava.Fade(.3), .25);
        });
        for (int i = -1; i <= 1; i++) pen.Flame(Middle + i * 96, 440, 2.6);
        BothSides(pen, side =>
        {
            pen.Cel(Tube((130, 446, 20), (200, 560, 15), (340, 690 + side * 20, 21), (420, 850, 17), (600, 1040, 36)), Lava, 3, 8);
            pen.Cel(Tube((20, 444, 22), (64, 470, 16), (70, 530 + side * 20, 12)), Lava, 3, 7);
        });
    }

    /// <summary>
    /// The origin is the middle of the kettle's foot, and the whole is tilted by 4 degrees around
    /// it. Handle and spout come before the body, which covers their lower ends.
    /// </summary>
    static void DrawKettle(Pen pen, double x, double foot) => pen.At(x, foot, -4, 1, 1, () =>
    {
        pen.Smoke(250, -140, 2.2, Cream);
        pen.Cord(26, 14, Wood.Light(), (-90, -130), (-70, -220), (70, -220), (90, -130));
        pen.Cel(Tube((110, -50, 28), (180, -80, 19), (226, -136, 14)), Enamel, 6);
        pen.Cel(Smooth(Sharp(-140, 0), (-136, -90), (-70, -150), (70, -150), (136, -90), Sharp(140, 0), (0, 10)), Enamel, 6);
        pen.Cel(Oval(0, -152, 62, 16), Cream, 5);
        foreach (var (spotX, y) in new[] { (-86, -60), (-24, -96), (36, -44), (92, -80) }) pen.Dot(spotX, y, 14, 14, Cream);
    });

    /// <summary>
    /// x is the column's middle, top its left upper corner and foot the level of the lava. The lid
    /// follows the crack and closes the shaft at the top; the glow comes last, so that it also
    /// lights the stone near the lava.
    /// </summary>
    static void DrawColumn(Pen pen, double x, double top, double foot)
    {
        pen.Fill(Blob(x, foot + 6, 120, 26), Molten);
        pen.Cel(Polygon((int)x, 6, (x - 70, top), (x + 70, top - 24), (x + 90, foot), (x + 10, foot + 16), (x - 90, foot)), Basalt.Shade(.4), 6, 26);
        pen.Line(Night, 5, (x + 4, top + 24), (x, (top + foot) / 2), (x + 10, foot + 8));
        pen.Cel(Polygon(2, 2, (x - 72, top), (x - 14, top - 36), (x + 72, top - 24), (x + 6, top + 22)), Basalt.Light(.8), 4, 5);
        pen.Glow(x, foot, 150, Lava.Fade(.4), .7);
    }

    static void DrawMarshmallow(Pen pen)
    {
        pen.Cord(15, 8, Wood.Light(), (1780, 1200), (1850, 1040), (1950, 940));
        // The box is centred on the origin, so it turns around its own middle before it is moved
        // to the stick's end, which it covers. The flame goes in front of both.
        pen.Cel(RoundBox(-34, -28, 68, 56, 16).Moved(1930, 958, -42), Cream, 5);
        pen.Flame(1936, 934, 1.5);
    }
}
