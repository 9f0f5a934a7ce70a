/*
 * Paints the land from far to near, each layer hiding the foot of the one behind: sky and
 * mountains, the castle hill, the meadow, then roads, river and grass. Draw runs these steps and
 * builds the shapes of roads and river once, because the grass must also know where not to grow.
 * Places and chance come from fixed numbers and seeds, so that paintings of separate parts fit
 * together, and the pen's light decides between snow and green.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Sky, hills, meadow, roads and river of the town.</summary>
static class TownLand
{
    const double Width = TownMap.Width, Height = TownMap.Height, Horizon = 450, MeadowEdge = 518;

    public static void Draw(Pen pen)
    {
        // The meadow hides whatever lies below its edge.
        pen.Canvas.Save();
        // Ends 30 below MeadowEdge, so the distance still reaches beneath the meadow's uneven edge
        // and leaves no gap.
        pen.Canvas.ClipRect(new SKRect(0, 0, (float)Width, (float)MeadowEdge + 30));
        DrawDistance(pen);
        pen.Canvas.Restore();
        // Has to come between distance and meadow: it is drawn outside the clip and reaches down
        // to 720, and the meadow then covers its foot.
        DrawCastleHill(pen);
        var meadow = Ridge(Width, MeadowEdge, 20, 31, 800, Height + 20);
        pen.Meadow(meadow, 8, strokes: 420);
        foreach (var (x, y, half) in new[] { (1500, 800, 420), (620, 740, 380), (2400, 1140, 460), (1000, 1380, 520), (3500, 1180, 480) })
            pen.Fill(Blob(x, y, half, half * .16, x, .1), Hex(0x23406A).Fade(.10));
        // The tracks are added into one shape, so crossings are paved as one surface. The river is
        // painted later and runs over the roads it meets.
        var roads = Roads();
        var river = River();
        pen.Paving(roads, 5, TownMap.Scale);
        pen.Canvas.Save();
        pen.Canvas.ClipRect(new SKRect(0, 534, (float)Width, (float)Height));
        pen.River(river, 4);
        pen.Canvas.Restore();
        DrawGrass(pen, roads, river);
    }

    static void DrawDistance(Pen pen)
    {
        pen.Heaven(Width, 760, Horizon);
        foreach (var (x, y, width, seed) in new[] { (430, 300, 290, 15), (900, 232, 380, 3), (1500, 286, 230, 9), (1930, 214, 360, 5), (2380, 300, 250, 21), (2820, 232, 330, 12),
            (3320, 200, 300, 7), (3800, 290, 340, 3) }) pen.Cloud(x, y, width, seed);
        foreach (var (x, width, height, seed) in new[]
        {
            (60, 460, 140, 5), (330, 520, 160, 3), (660, 640, 210, 6), (1010, 560, 176, 5), (1480, 420, 120, 2), (1240, 520, 146, 9), (1700, 620, 200, 8), (2120, 560, 160, 4), (2560, 560, 190, 7),
            (2900, 600, 170, 3), (3300, 640, 220, 8), (3660, 560, 160, 5), (3980, 520, 190, 6)
        })
            pen.Mountain(x, 460, width, height, seed);
        pen.Balloon(556, 234, .72, Brick);
        pen.Balloon(2640, 226, .64, Hex(0x3F6FA8));
        pen.GeeseInFlight(1170, 196);
        pen.GeeseInFlight(3530, 190);
        pen.Sized(1720, 208, 1.2, () => SheetParts.DrawFarDragon(pen));
        pen.Hill(Ridge(Width, 392, 50, 11, 520, 660), Hex(0x8FB56C), .46);
        DrawFields(pen);
        // The trees reuse the ridge's numbers 11, 50 and 520, so their line follows the hill 16
        // units below its crest (408 against 392). If the ridge changes, this must change with it,
        // and so must the clip in DrawFields.
        pen.Woods(-20, Width, x => 408 - 50 * Roll(11, x, 520), 20, 7, .44, .52);
        pen.Hill(Ridge(Width, 452, 46, 23, 430, 680), Hex(0x86B255), .22);
        pen.Woods(-20, 2900, x => 472 - 46 * Roll(23, x, 430), 36, 8, .22, .45);
        pen.Woods(-20, 2900, x => 496 - 46 * Roll(23, x, 430), 42, 9, .14, .5);
    }

    static void DrawFields(Pen pen)
    {
        var dice = new Dice(5);
        pen.Clip(Ridge(Width, 392, 50, 11, 520, 660), () =>
        {
            for (int i = 0; i < 52; i++)
            {
                double x = dice.Between(0, Width);
                double y = dice.Between(392, 470);
                double width = dice.Between(60, 150);
                var crop = pen.Haze(pen.Light.HasSnow ? Hex(0xE4ECF6) : dice.Pick(Hex(0xD9C568), Hex(0xA8C45A), Hex(0x7FAE52), Hex(0xC9B27A)), .36);
                pen.Fill(Polygon(i, 2, (x, y), (x + width, y - 8), (x + width * 1.2, y + 18), (x + width * .1, y + 24)), crop);
                for (int furrow = 1; furrow < 4; furrow++)
                    pen.Stroke(Curve(false, (x + width * .03 * furrow, y + 6 * furrow), (x + width * 1.05, y - 6 + 6 * furrow)), 2, crop.Shade(.6).Fade(.6));
            }
        });
    }

    /// <summary>The hill that carries the fortress.</summary>
    static void DrawCastleHill(Pen pen)
    {
        bool snow = pen.Light.HasSnow;
        var grass = snow ? Hex(0xE6EEF8) : Hex(0x8FB450);
        var hill = Smooth((2830, 700), (2900, 560), (3000, 478), (3110, 446), (3260, 432), (3400, 448), (3510, 500), (3610, 580), (3690, 720));
        pen.Ink(hill, 3.4, pen.Haze(Hex(0x3A4A2A), .1));
        pen.Gradient(hill, new SKPoint(3180, 432), new SKPoint(3240, 560), grass.Light(.9), grass, snow ? Hex(0xEDF3FB) : Hex(0xA6C058));
        pen.Band(hill, 8, 10, grass.Light(1.6).Fade(.7));
        pen.Clip(hill, () =>
        {
            var dice = new Dice(3);
            for (int i = 0; i < 36; i++)
                pen.Fill(Blob(dice.Between(2900, 3640), dice.Between(440, 680), dice.Between(30, 80), dice.Between(6, 13), i, .15), (dice.Chance(.5) ? grass.Light(1.2) : grass.Shade(.7)).Fade(.28));
            var road = Track(4, 3, (3120, 760, 74), (3360, 650, 52), (3180, 590, 42), (3270, 540, 30), (3262, 470, 26));
            // Drawn before the road and shifted by (1, 4), this outline shows as a rim along its
            // lower edge.
            pen.At(1, 4, () => pen.Stroke(road, 6, grass.Shade(1.5).Fade(.7)));
            pen.Fill(road, snow ? Hex(0xCBD6E4) : Hex(0xDCC28E));
        });
    }

    /// <summary>
    /// Each point of a track is x, y and width. Widths shrink up the picture to give distance: the
    /// first track goes from 230 at y = 1490 to 60 at y = 660. Side roads begin inside another
    /// road, so that no gap shows at the join, and those that end at x = -60 run off the left edge.
    /// </summary>
    static Shape Roads() => Blob(1650, 1186, 366, 136, 3, .02, 14)
        + Track(1, 6, (1640, 1490, 230), (1640, 1300, 206), (1600, 1060, 120), (1564, 860, 90), (1590, 720, 70), (1600, 660, 60))
        + Track(2, 5, (1620, 1040, 90), (1400, 1022, 80), (1100, 1014, 74), (760, 1018, 74), (420, 1032, 76), (200, 1040, 72), (-60, 1060, 72))
        + Track(3, 5, (1640, 1040, 90), (1900, 1018, 80), (2250, 1018, 76), (2600, 1034, 76), (2880, 1050, 80), (3140, 1016, 76), (3420, 1020, 78), (3700, 1026, 84), (4060, 1010, 84))
        + Track(4, 5, (1570, 768, 74), (1300, 702, 56), (1000, 692, 52), (700, 696, 52), (420, 702, 56), (300, 690, 50))
        + Track(5, 5, (1590, 748, 70), (1850, 706, 56), (2060, 720, 62), (2380, 704, 54), (2620, 708, 52))
        + Track(6, 5, (1640, 1330, 190), (1330, 1396, 130), (940, 1424, 124), (560, 1404, 112), (180, 1400, 104), (-60, 1424, 104))
        + Track(7, 5, (1660, 1340, 190), (1990, 1406, 130), (2360, 1414, 124), (2600, 1450, 110))
        + Track(8, 4, (3120, 1020, 66), (3120, 900, 58), (3150, 790, 52), (3110, 720, 50))
        + Track(9, 5, (3420, 1020, 80), (3360, 1180, 92), (3380, 1330, 110), (3440, 1480, 140))
        + Track(10, 4, (3640, 1010, 72), (3790, 900, 62), (3800, 790, 56), (3724, 700, 62));

    static Shape River() =>
        Track(7, 5, (2900, 500, 14), (2880, 566, 34), (2904, 680, 54), (2868, 820, 78), (2856, 960, 100), (2872, 1110, 126), (2842, 1250, 160), (2800, 1370, 196), (2790, 1490, 232));

    static void DrawGrass(Pen pen, Shape roads, Shape river)
    {
        const int Tufts = 980;
        var colour = pen.Light.HasSnow ? Hex(0xD3E0F0) : Hex(0x6A9C3C);
        var dice = new Dice(12);
        // Growth outside the part being painted is skipped; the margin of 40 keeps what reaches in
        // from beyond the edge.
        var view = pen.Canvas.LocalClipBounds;
        var paved = roads.Area();
        var wet = river.Area();
        for (int i = 0; i < Tufts; i++)
        {
            // A power below 1 pushes the values up, so a little more grows near the viewer: .5
            // becomes about .55.
            double y = double.Lerp(550, Height, Math.Pow(dice.Next(), .85));
            double x = dice.Between(0, Width);
            double size = TownMap.Scale(y);
            // The dice are asked before the test for snow, and before the continue below, so the
            // numbers that follow are the same whatever the clip or the season. Swapping either
            // order would move the growth between neighbouring pictures.
            bool isTuft = dice.Chance(.80) || pen.Light.HasSnow;
            if (x < view.Left - 40 || x > view.Right + 40 || IsBare(x, y)) continue;
            if (isTuft) pen.GrassTuft(x, y, 19 * size, i, colour);
            else for (int flower = 0; flower < 4; flower++) pen.Flower(x + Dice.SwingAt(i, flower) * 30 * size, y + Dice.SwingAt(i, flower + 9) * 13 * size, 9 * size, i);
        }

        // The ground 14 above and 14 to the left is tested too, and 12 above for the river, so
        // that growth beside them does not reach over paving or water.
        bool IsBare(double x, double y) => Covers(paved, x, y) || Covers(paved, x, y - 14) || Covers(paved, x - 14, y) || Covers(wet, x, y) || Covers(wet, x, y - 12);
        static bool Covers(SKRegion area, double x, double y) => area.Contains((int)x, (int)y);
    }
}
