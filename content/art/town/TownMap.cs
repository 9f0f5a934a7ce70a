/*
 * Paints the ground of the town piece by piece, or whole for previews. Piece turns a name into its
 * rectangle on the map, or null for a name it does not know, and Draw clips the canvas to that
 * rectangle before painting. Everything is placed in coordinates of the whole map, so the canvas
 * must already be set up for them. A background gets land, then street things sorted by depth,
 * then the wash; an overlay gets only the foreground, without a wash. DrawAll adds the houses
 * between streets and foreground.
 */
namespace KestroGames.Content;

/// <summary>The land below and before the buildings, cut into slices ("backgrounds/1" from the left) and overlays ("overlays/1").</summary>
static class TownMap
{
    /// <summary>
    /// Slices should divide Width without a rest, because the slice width is a whole number and a
    /// rest would belong to no slice. Overlays has to agree with the overlay names that Piece lists
    /// by hand.
    /// </summary>
    public const int Width = 4000, Height = 1440, Slices = 5, Overlays = 3;

    /// <summary>
    /// A slice is 4000 / 5 = 800 wide, so slice 3 shows 1600 to 2400. The overlays cover the lowest
    /// 1440 - 1180 = 260 of the map.
    /// </summary>
    const int SliceWidth = Width / Slices, OverlayTop = 1180;

    /// <summary>The part of the map that a slice or an overlay shows.</summary>
    public static SKRect? Piece(string name) => name.Split('/') switch
    {
        ["backgrounds", var number] when int.TryParse(number, out int slice) && slice is >= 1 and <= Slices => SKRect.Create((slice - 1) * SliceWidth, 0, SliceWidth, Height),
        // Cut where nothing stands: through a thing, the seam would show.
        ["overlays", "1"] => new SKRect(0, OverlayTop, 1500, Height),
        ["overlays", "2"] => new SKRect(1500, OverlayTop, 2700, Height),
        ["overlays", "3"] => new SKRect(2700, OverlayTop, Width, Height),
        ["whole"] => new SKRect(0, 0, Width, Height),
        _ => null,
    };

    /// <summary>
    /// Expects a name and the rectangle that Piece gave for it. Only "whole" and a first letter "o"
    /// are told apart; any other name is painted as a background. The clip is still set on return,
    /// so saving and restoring the canvas is up to the caller.
    /// </summary>
    public static void Draw(Pen pen, string name, SKRect piece)
    {
        pen.Canvas.ClipRect(piece);
        if (name == "whole") DrawAll(pen);
        else if (name.StartsWith('o')) DrawForeground(pen);
        else
        {
            TownLand.Draw(pen);
            DrawStreets(pen, piece);
            // The wash is measured on the whole map, not on the piece, so that its shades meet at
            // the seams between slices.
            Wash(pen, Width, Height);
        }
    }

    /// <summary>The whole town in one picture, for previews and for what lies behind the splash.</summary>
    public static void DrawAll(Pen pen)
    {
        TownLand.Draw(pen);
        DrawStreets(pen, new SKRect(0, 0, Width, Height));
        // Houses are not sorted in among the street things: they go over all of them and under the
        // foreground.
        foreach (var house in TownHouse.All) pen.Sized(house.Place.X, house.Place.Y, house.Place.Size, () => house.Draw(pen));
        DrawForeground(pen);
        Wash(pen, Width, Height);
    }

    /// <summary>The last wash over a scene: warm at the upper left, cool at the lower right.</summary>
    public static void Wash(Pen pen, double width, double height)
    {
        var (near, far) = pen.Light.IsNight ? (Hex(0x8FA2FF).Fade(.07), Hex(0x0A0F2C).Fade(.45)) : (Hex(0xFFE39A).Fade(.20), Hex(0x2A2A66).Fade(.24));
        // The wash runs along a line from a quarter down the left edge to the lower right corner.
        // On the full map that is (0, 360) to (4000, 1440), with its middle at .625 of the height,
        // 900. Half is the distance from there to either end, and beyond is long enough to pass
        // the corners.
        double slope = height * .75;
        double half = Math.Sqrt(width * width + slope * slope) / 2;
        double beyond = width + height;
        using var plain = new SKPaint();
        pen.At(width / 2, height * .625, Math.Atan2(slope, width) * 180 / Math.PI, 1, 1, () =>
        {
            // Only the strength changes, so there are few shades: a strip of one colour for each is quicker than a gradient.
            Fade(near, -1);
            Fade(far, 1);
        });

        // Paints one half of the wash, side -1 towards the upper left and 1 towards the lower
        // right, in the turned coordinates set above.
        void Fade(SKColor colour, int side)
        {
            // One strip per step of alpha. With alpha 50 and half 2000, strip 1 covers 20 to 60
            // and strip 50 starts at 1980 and runs on to beyond. Strips meet without overlapping,
            // as overlaps would add up to darker lines. The first 20 stay bare, and an alpha of 0
            // paints nothing.
            for (int strength = colour.Alpha, i = 1; i <= strength; i++)
            {
                double from = half * (i - .5) / strength * side;
                double to = i == strength ? beyond * side : half * (i + .5) / strength * side;
                plain.Color = colour.WithAlpha((byte)i);
                // On side -1 the value of from is greater than to, so the two are put in order for
                // the rectangle.
                pen.Canvas.DrawRect(new SKRect((float)Math.Min(from, to), (float)-beyond, (float)Math.Max(from, to), (float)beyond), plain);
            }
        }
    }

    /// <summary>Size of things that stand at a height of the map.</summary>
    public static double Scale(double y) => Math.Clamp(.40 + (y - 470) / 900 * .72, .35, 1.3);

    /// <summary>
    /// The position in this list gives each tree its seed, so a tree inserted in the middle changes
    /// the shape of those after it. Sizes are set by hand and do not come from Scale.
    /// </summary>
    static readonly (double X, double Y, double Size, bool IsPine)[] Trees =
    [
        (60, 600, .58, true), (110, 586, .52, true), (520, 596, .6, false), (566, 582, .54, true), (930, 590, .58, true), (972, 604, .6, false), (1390, 596, .6, false), (1432, 610, .56, true),
        (1800, 602, .58, true), (1846, 590, .54, false), (2226, 600, .58, false), (2960, 640, .62, true), (3008, 660, .64, false), (3540, 640, .66, true), (3930, 668, .72, false),
        (3970, 640, .62, true),
        (60, 900, .8, false), (428, 900, .78, true), (474, 924, .74, false), (2700, 900, .8, true), (3010, 930, .84, false), (3056, 902, .74, true), (3380, 900, .8, true), (3420, 930, .78, false),
        (3880, 940, .88, false), (3936, 908, .78, true), (1440, 890, .72, true), (1740, 884, .7, false), (30, 1180, .98, true), (1180, 1190, .96, false), (1236, 1160, .8, true),
        (2640, 1230, 1, true), (2960, 1200, .96, false), (3640, 1230, 1.05, false), (3706, 1190, .9, true), (3950, 1240, 1.1, false),
    ];

    /// <summary>
    /// Gathers what stands in the streets as delayed drawings, then runs them from the far end to
    /// the near one. The view only decides what is gathered; the cutting is done by the clip in
    /// Draw.
    /// </summary>
    static void DrawStreets(Pen pen, SKRect view)
    {
        var things = new List<(double Y, double X, Action Draw)>();
        for (int i = 0; i < Trees.Length; i++)
        {
            var (x, y, size, isPine) = Trees[i];
            int seed = i + 1;
            Add(x, y, () =>
            {
                if (isPine) pen.Pine(x, y, size, seed);
                else pen.Tree(x, y, size, seed);
            });
        }
        Add(1650, 1200, () => pen.Fountain(1650, 1200, 1.06));
        Add(1382, 1130, () => pen.MarketStall(1382, 1130, .84, Brick));
        Add(1930, 1116, () => pen.MarketStall(1930, 1116, .80, Sea));
        Add(2872, 1058, () => pen.Bridge(2872, 1058, .74));
        // Lamps take their size from their height on the map: at y 980 Scale gives .40 + 510 / 900
        // * .72 = .808, and the lamp .824.
        foreach (var (x, y) in new[] { (1290, 1180), (2010, 1190), (1500, 980), (1700, 800), (1180, 730), (2250, 740), (620, 1060), (2400, 1070), (3300, 1060), (3480, 760) })
            Add(x, y, () => pen.StreetLamp(x, y, Scale(y) * 1.02));
        foreach (var (x, y, width, berries) in new[]
        {
            (1500, 1120, 56, true), (2180, 1130, 60, false), (640, 760, 40, false), (1260, 762, 42, true), (2420, 770, 44, true), (3140, 1120, 64, true), (520, 1130, 62, true), (3480, 1140, 70, false)
        })
            Add(x, y, () => pen.Bush(x, y, width, x, berries: berries));
        foreach (var (x, y, width) in new[] { (2760, 1080, 46), (2980, 1060, 42), (2710, 1310, 74), (2950, 1330, 66), (2830, 760, 32), (2930, 850, 36), (3600, 1130, 50) })
            Add(x, y, () => pen.Rock(x, y, width, x));
        int person = 0;
        foreach (var (x, y) in new[]
        {
            (1470, 1216), (1520, 1228), (1820, 1190), (1580, 1090), (1900, 1200), (1100, 1040), (1720, 1300), (1770, 1310), (1560, 1320), (2300, 1050), (1660, 860), (1330, 740), (860, 734),
            (2140, 762), (3260, 1046), (3080, 1060), (700, 1044), (3420, 1060), (1610, 980), (3700, 1070)
        })
        {
            // The number is copied because the drawing runs later, when person has already reached
            // its final value and everybody would look the same. It counts up even for people
            // outside the view, so a person looks the same in both slices at a seam.
            int seed = person++;
            Add(x, y, () => pen.Townsman(x, y, Scale(y) * .92, seed, seed % 2 == 0));
        }
        // The ducks share one entry, so they are sorted as one thing at y 1300 and keep the order
        // written here.
        Add(2800, 1300, () =>
        {
            pen.Duck(2780, 1240, .9);
            pen.Duck(2838, 1270, 1, true);
            pen.Duck(2796, 1320, .84);
        });
        Add(3300, 800, () =>
        {
            pen.Fence(3120, 806, 230, .6, 5);
            for (int i = 0; i < 4; i++) pen.HayBale(3150 + i * 50, 796 + i % 2 * 6, .5, i);
        });
        // A smaller y is further away and is drawn first, so that nearer things cover it. OrderBy
        // is stable: things at the same y keep the order in which they were added.
        foreach (var (_, _, draw) in things.OrderBy(thing => thing.Y)) draw();

        void Add(double x, double y, Action draw)
        {
            // How far to either side a thing may extend from its x. Slice 2 ends at 1600, yet the
            // fountain at 1650 reaches into it and must be drawn there too. Anything wider than
            // this would be cut off at a seam.
            const double Reach = 260;
            if (x > view.Left - Reach && x < view.Right + Reach) things.Add((y, x, draw));
        }
    }

    /// <summary>What stands nearer than all buildings.</summary>
    static void DrawForeground(Pen pen)
    {
        // Drawn in the order written, without sorting or a test against the view. Feet at or near
        // the map's lower edge of 1440 let the bushes grow up into the picture from below.
        foreach (var (x, y, width, berries) in new[]
        {
            (30, 1438, 130, true), (230, 1450, 96, false), (1000, 1446, 110, true), (1240, 1452, 120, false), (2200, 1446, 104, true), (2560, 1452, 120, false), (2986, 1446, 110, true),
            (3700, 1448, 130, true), (3930, 1452, 130, false)
        })
            pen.Bush(x, y, width, x, berries: berries);
        pen.Rock(1120, 1440, 76, 5);
        pen.Rock(3600, 1442, 84, 9);
        foreach (int x in (ReadOnlySpan<int>)[930, 1350, 1800, 2620, 3800]) pen.StreetLamp(x, 1420, 1.1);
        pen.Barrel(1306, 1400, .95);
        pen.Crate(1254, 1404, 1, 3);
        pen.Fence(3706, 1420, 220, 1, 3);
    }
}
