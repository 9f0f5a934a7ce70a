/*
 * Paints the arena as layers from far to near: sky, rim, crowd, wall and sand, each covering the
 * lower edge of the one behind it, so the order of calls in Draw matters. Day and night share
 * these layers; night changes the light and has torches where day has clouds and sunbeams.
 * WallFace gives the points of the curved wall, and torches, banners, coping and gate are all
 * placed by it, so they follow when the curve changes. Scattered details come from Dice with fixed
 * seeds.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The arena's background, by day and by night: sand, wall and crowd.</summary>
sealed class ArenaGround : Place
{
    const double Width = 2560, Height = 1440;

    public override IEnumerable<string> Names => ["arena", "arena/night"];

    public override SKSizeI Size => new((int)Width, (int)Height);

    public override void Draw(Pen pen, string name)
    {
        bool night = name.EndsWith("night", StringComparison.Ordinal);
        // The light is set before the first layer, so that the whole picture is drawn under it.
        if (night) pen.Light = LightTable.Dusk;
        pen.Heaven(Width, Height, 420);
        if (!night) foreach (var (x, y, width, seed) in new[] { (520, 190, 300, 3), (1500, 170, 260, 5), (2200, 230, 280, 8) }) pen.Cloud(x, y, width, seed);
        DrawRim(pen);
        // A backing for the crowd down to y 878, below the wall's upper edge at 800 to 834, so no
        // gap shows between them.
        pen.Box(0, 408, Width, 470, Hex(0xC8AE8A));
        // The far block has rows at y 424, 480 and 536, with small and hazy guests. The near one
        // starts at 596, with larger guests and less haze.
        DrawCrowd(pen, 424, 3, 56, 44, 5, .46);
        DrawCrowd(pen, 596, 3, 72, 58, 9, .30);
        // Each string starts where the last one ends: 280 to 1040, 1040 to 1800, 1800 to 2560.
        for (int i = 0; i < 3; i++) pen.Bunting(280 + i * 760, 430, 1040 + i * 760, 430, 72, 13, 1.5);
        DrawWall(pen);
        DrawSand(pen);
        if (night)
        {
            foreach (double u in (ReadOnlySpan<double>)[.14, .36, .64, .86])
            {
                // A v of 1.1 lies a tenth above the wall's edge. For u = .14 that gives about
                // (330, 805).
                var top = WallFace[u, 1.1];
                pen.Torch(top.X, top.Y, 1.8);
                pen.Glow(top.X, top.Y + 150, 420, Hex(0xFF9A3A).Fade(.34), .5);
            }
            pen.Glow(Width / 2, 1190, 1000, Hex(0xFFB35A).Fade(.36), .34);
        }
        else for (int i = 0; i < 5; i++) pen.Shaft(768, 210, .35 + i * .26, .42 + i * .26, 1500, Hex(0xFFF3C4), .13, 40);
        TownMap.Wash(pen, Width, Height);
    }

    static void DrawRim(Pen pen)
    {
        for (int i = 0; i < 15; i++)
        {
            // Pillars 124 wide stand 180 apart and so leave gaps of 56. The last, at x 2610, is
            // partly outside the picture, and their feet at 420 vanish behind the box that starts
            // at 408.
            double x = 90 + i * 180;
            pen.Fill(RoundBox(x - 62, 300, 124, 120, 6), pen.Haze(Hex(0xD8BE8C), .34));
            pen.Fill(Smooth(Sharp(x - 26, 420), (x - 26, 350), (x, 322), (x + 26, 350), Sharp(x + 26, 420)), pen.Haze(Hex(0x7A5A48), .34));
        }
        pen.Box(0, 288, Width, 20, pen.Haze(Plaster, .25));
        for (int i = 0; i < 8; i++) pen.Flag(180 + i * 330, 296, (i % 3) switch { 0 => Brick, 1 => Sea, _ => Gold }, 1.5);
    }

    /// <summary>Rows of blobs with heads; some wave.</summary>
    static void DrawCrowd(Pen pen, double top, int rows, double step, double size, int seed, double distance)
    {
        // All guests share one row of rolls, so one roll more or less changes those who come after
        // it.
        var dice = new Dice(seed);
        SKColor[] coats = [Brick, Sea, Hex(0xE2A02E), Hex(0x6B4E8A), Hex(0xF0E2C0), Hex(0x4A78A8), Hex(0x7FA04A)];
        SKColor[] skins = [Hex(0xF0C39A), Hex(0xC98A5C), Hex(0x8FB65A), Hex(0xF4D2B0), Hex(0x9C86C8)];
        for (int row = 0; row < rows; row++)
        {
            double y = top + row * step;
            // Each step is as high as the distance between rows, so it ends where the next begins.
            // It is painted before its row, whose guests overlap it.
            pen.Box(0, y + size * .7, Width, step, row % 2 == 0 ? Hex(0xD2BA92) : Hex(0xC4A880));
            pen.Box(0, y + size * .7, Width, 5, Hex(0x7A5A40).Fade(.6));
            // Odd rows start .6 of a guest further right, so heads fall between those of the row
            // behind. Seven seats in a hundred stay empty.
            for (double x = row % 2 * size * .6 - 20; x < Width + 20; x += size * dice.Between(1.05, 1.35))
                if (!dice.Chance(.07)) Guest(x, y + dice.Swing(4), size * dice.Between(.9, 1.12));
        }

        // Only the body uses the height; head, arms and widths go by the row's size, so tall
        // guests don't grow wide. Dark blobs come first and lighter ones lie over them, shifted up
        // and left, which leaves a shaded edge at the lower right.
        void Guest(double x, double y, double height)
        {
            var coat = pen.Haze(dice.Pick(coats), distance);
            var skin = pen.Haze(dice.Pick(skins), distance * .8);
            int number = (int)x;
            // Raised arms come before the body, so that it covers the shoulders.
            if (dice.Chance(.16))
                foreach (int side in Sides)
                    pen.Fill(Strip(size * .26, size * .2, (x + side * size * .3, y + size * .2), (x + side * size * .52, y - size * .3), (x + side * size * .40, y - size * .8)), skin);
            pen.Fill(Blob(x, y + size * .55, size * .52, height * .62, number, .04, 7), coat.Shade(.35));
            pen.Fill(Blob(x - size * .05, y + size * .50, size * .44, height * .54, number, .04, 7), coat);
            pen.Fill(Blob(x, y - size * .12, size * .32, size * .35, number, .03, 7), skin.Shade(.5));
            pen.Fill(Blob(x - size * .04, y - size * .15, size * .28, size * .31, number, .03, 7), skin);
            // Only the near block, of size 58, gets eyes; the far one has 44.
            if (size > 50) foreach (int side in Sides) pen.Dot(x - size * .04 + side * size * .11, y - size * .14, size * .045, size * .055, Ink.Fade(.85));
            if (dice.Chance(.55)) pen.Fill(Blob(x, y - size * .34, size * .30, size * .17, number, .06, 7), pen.Haze(dice.Pick(coats), distance).Shade(.6));
        }
    }

    /// <summary>
    /// Here u runs along the wall, from x -40 to 2600, and v up it. The foot sags towards the
    /// sides: y is 930 at u = .5 and 964 at both ends. A v of 1 lies 130 higher.
    /// </summary>
    static readonly Surface WallFace = new((u, v) => new Knot(-40 + u * 2640, 930 + 34 * Math.Pow(u * 2 - 1, 2) - v * 130), 5);

    static void DrawWall(Pen pen)
    {
        pen.Wall(WallFace, Hex(0xDCC497), 6, 3);
        pen.Stones(WallFace, Hex(0xC4AC84), 4, 26);
        for (int i = 0; i < 7; i++)
        {
            // For i = 3 the banner would hang at u = .501, right where the gate stands.
            if (i == 3) continue; // the gate
            var top = WallFace[.06 + i * .147, .96];
            pen.At(top.X, top.Y, () =>
            {
                pen.Cel(Polygon(i + 3, 1, (-52, -4), (52, -4), (52, 112), (0, 138), (-52, 112)), (i % 3) switch { 0 => Brick, 1 => Sea, _ => Hex(0x4A78A8) }, 5, 6);
                foreach (int side in Sides) pen.Fill(Polygon(3, 0, (side * 40, 2), (side * 31, 2), (side * 31, 104), (side * 40, 100)), Gold);
                pen.Thing(i % 2 == 0 ? Things.Swords : Things.Crown, 0, 52, 74);
            });
        }
        // The coping is a surface of its own that starts from the wall at v = .98 and rises by 26,
        // so it bends along with it.
        pen.Wall(new Surface((u, v) => new Knot(WallFace[u, .98].X, WallFace[u, .98].Y - v * 26), 7), Plaster, 5, 0);
        var foot = WallFace[.5, 0];
        pen.At(foot.X, foot.Y, () =>
        {
            pen.Cel(Polygon(4, 1, (-130, 6), (-130, -150, -10), (0, -210, -10, 40), (130, -150), (130, 6)), Hex(0xE3CFA2), 6, 10);
            var gate = Polygon(4, .5, (-96, 6), (-96, -132, -8), (0, -176, -8, 34), (96, -132), (96, 6));
            pen.FillUnlit(gate, Hex(0x2A1820));
            // The bars are longer than the opening and are cut by the clip; the outline drawn
            // afterwards covers the cut ends.
            pen.Clip(gate, () =>
            {
                pen.Glow(0, -20, 170, Hex(0xE8883A).Fade(.5));
                for (int i = -3; i <= 3; i++) pen.Stroke(Curve(false, (i * 28, -190), (i * 28, 0)), 9, Hex(0x7F8DA3));
                foreach (int y in (ReadOnlySpan<int>)[-120, -50]) pen.Stroke(Curve(false, (-100, y), (100, y)), 8, Hex(0x7F8DA3));
            });
            pen.Stroke(gate, 5, Ink);
        });
    }

    static void DrawSand(Pen pen)
    {
        // The upper edge follows the wall's foot but stays a little above it, 926 against 930 in
        // the middle, so the sand covers the seam.
        var sand = Smooth((-80, 964), (600, 934), (1280, 926), (1960, 934), (2640, 964), (2640, 1500), (-80, 1500));
        pen.GradientDown(sand, Hex(0xF0D9A2), Hex(0xDDBB7C), Hex(0xB08A58));
        pen.Band(sand, 0, 30, Hex(0x7A5038).Fade(.45));
        pen.Band(sand, 0, 12, Hex(0x4A2C30).Fade(.4));
        pen.Clip(sand, () =>
        {
            var dice = new Dice(8);
            for (int i = 0; i < 120; i++)
                pen.Fill(Blob(dice.Between(0, Width), dice.Between(960, Height), dice.Between(40, 220), dice.Between(5, 16), i, .2), (dice.Chance(.55) ? Hex(0xFBEBC0) : Hex(0xA07C50)).Fade(.28));
            // Scuffs of three points each, left to right, with a little swing in height.
            for (int i = 0; i < 26; i++)
            {
                double x = dice.Between(300, 2500);
                double y = dice.Between(990, 1420);
                pen.Fill(Brush(7, (x, y), (x + 60, y + dice.Swing(8)), (x + 130, y + dice.Swing(6))), Hex(0x9A764A).Fade(.4));
            }
        });
        foreach (var (x, y, width) in new[] { (420, 1040, 44), (2380, 1030, 50), (520, 1392, 70), (2300, 1396, 60) }) pen.Rock(x, y, width, x, Hex(0xC4AC84));
    }
}
