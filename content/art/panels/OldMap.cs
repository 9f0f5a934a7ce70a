/*
 * Paints the chart in layers, each over the one before: sea, land, trail, places, serpent, ship
 * and compass, and at last Age, which fades and scorches what lies beneath. Most things stand at
 * fixed coordinates, so coast, river, trail, trees and houses have to be moved together. DrawLand
 * builds each coast from a few capes and uses the mainland's shape to clip grass and river.
 * DrawCompass serves both pictures, with its middle and radius handed in.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>"oldmap/world": the chart on which the heroes are laid out. The left half is worth seeing; upright it shows nothing else. "oldmap/compass" fills a corner.</summary>
[Draws("oldmap")]
sealed class OldMap : ListedPainter
{
    /// <summary>
    /// Sea, creases and burnt edges follow these two numbers; coasts and places do not.
    /// </summary>
    const int Width = 1840, Height = 1090;

    static readonly SKColor Sand = Hex(0xE6D08E), Grass = Hex(0xA9BF62), Foam = Hex(0xF2EBC8), Paper = Hex(0xF0DCA8), Scorched = Hex(0x5E3216);

    public OldMap()
    {
        Add("world", new(Width, Height), Draw);
        Add("compass", new(300, 300), pen => DrawCompass(pen, 150, 150, 138));
    }

    static void Draw(Pen pen)
    {
        DrawSea(pen);
        DrawLand(pen);
        DrawTrail(pen);
        DrawPlaces(pen);
        Globe.Serpent(pen, 190, 828, 1.05);
        DrawShip(pen, 1086, 560, .86);
        DrawCompass(pen, 1092, 830, 92);
        Age(pen);
    }

    static void DrawSea(Pen pen)
    {
        pen.GradientDown(RoundBox(0, 0, Width, Height, 0), Hex(0x8CC9BE), Hex(0x5FA9AE), Hex(0x3F8799));
        // One row of throws gives x, y and size in turn, so another throw in the loop would shift
        // the waves that follow.
        var dice = new Dice("waves");
        for (int i = 0; i < 90; i++)
        {
            double x = dice.Between(0, Width);
            double y = dice.Between(20, Height);
            double size = dice.Between(.7, 1.3);
            pen.Line(Foam.Fade(.45), 4.4 * size, (x - 26 * size, y + 4), (x - 13 * size, y - 5 * size), (x, y + 3), (x + 13 * size, y - 5 * size), (x + 26 * size, y + 4));
        }
    }

    static void DrawLand(Pen pen)
    {
        var mainland = Land(Sand, 7, (96, 150), (190, 70), (330, 96), (430, 60), (560, 40), (640, 84), (790, 56), (930, 130), (950, 230), (1010, 330), (900, 420), (960, 520), (930, 660), (790, 690),
            (740, 780), (600, 830), (500, 770), (400, 700), (300, 730), (150, 690), (70, 590), (150, 470), (50, 360), (110, 250));
        Land(Hex(0xD9B880), 9, (1180, 330), (1280, 250), (1400, 290), (1560, 250), (1720, 360), (1690, 500), (1740, 620), (1600, 760), (1440, 720), (1300, 780), (1210, 640), (1250, 500));
        Land(Hex(0xE2C48A), 5, (540, 950), (640, 880), (790, 890), (860, 950), (780, 1010), (640, 1016));
        pen.Clip(mainland, () =>
        {
            // The decimals in the first entry make the tuples doubles; the whole numbers in the
            // others convert to them.
            foreach (var (x, y, wide, high) in new[] { (290.0, 240.0, 210.0, 110.0), (680, 350, 290, 150), (350, 590, 290, 110), (780, 600, 190, 100) })
                pen.Fill(Puff(x, y, wide, high, (int)x, 13, .34), Grass.Fade(.75));
            // The track runs on to y 900, past the coast, and the clip ends it at the shore.
            pen.River(Track(4, 3, (640, 190, 10), (600, 290, 18), (668, 400, 24), (560, 520, 30), (600, 640, 42), (560, 900, 70)), 3);
        });

        Shape Land(SKColor colour, int seed, params ReadOnlySpan<Knot> capes)
        {
            // Two points are put between each cape and the next, so the islet's 6 capes give 18
            // knots.
            var coast = new Knot[capes.Length * 3];
            for (int i = 0; i < coast.Length; i++)
            {
                // With i = 4, i / 3 picks cape 1 and i % 3 goes a third of the way to cape 2. The
                // remainder in the next line leads the last cape back to the first, which closes
                // the coast.
                var from = capes[i / 3];
                var to = capes[(i / 3 + 1) % capes.Length];
                // x swings by seed and y by seed + 1, so the seeds 5, 7 and 9 of the three lands
                // share no row.
                coast[i] = from + (to - from) * (i % 3 / 3.0) + new Knot(13 * Dice.SwingAt(seed, i), 13 * Dice.SwingAt(seed + 1, i));
            }
            var land = Smooth(coast);
            // The land painted next hides the inner half of these strokes, so 37, 24 and 12 units
            // of foam remain. They overlap at the shore, where the foam is strongest.
            foreach (var (width, strength) in new[] { (74.0, .16), (48, .24), (24, .5) }) pen.Stroke(land, width, Foam.Fade(strength));
            pen.Cel(land, colour, 5, 14);
            return land;
        }
    }

    /// <summary>Past everything that is worth a visit, to a cross that everybody has dug at.</summary>
    static void DrawTrail(Pen pen)
    {
        using var path = Curve(false, (400, 600), (500, 650), (540, 560), (420, 470), (290, 440), (330, 330), (470, 380), (640, 330), (720, 440), (880, 440), (890, 560));
        // Both lines use the same dashes, so each brick piece lies on a pale one. Round caps
        // lengthen a dash by the width of the line: 17 + 7.5 = 24.5 for the upper, which leaves
        // 9.5 of the gap.
        using var dashes = SKPathEffect.CreateDash([17, 17], 0);
        foreach (var (width, colour) in new[] { (13f, Foam.Fade(.8)), (7.5f, Brick) })
        {
            using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeCap = SKStrokeCap.Round, Color = colour, PathEffect = dashes };
            pen.Canvas.DrawPath(path, paint);
        }
        // Two mirrored strips cross at 890, 592, just below the end of the trail.
        foreach (int side in Sides) pen.Cel(Strip(15, 12, (890 - side * 24, 566), (890, 592), (890 + side * 24, 618)), Brick, 4, 3);
    }

    static void DrawPlaces(Pen pen)
    {
        foreach (var (x, y, size) in new[]
        {
            (330.0, 150.0, 1.5), (250, 176, 1.2), (410, 176, 1.1), (790, 160, 1.6), (870, 196, 1.3), (724, 186, 1.1), (926, 350, 1), (1330, 390, 1.6), (1420, 350, 2), (1500, 390, 1.5)
        })
            Globe.Mountain(pen, x, y, size);
        foreach (var (x, y, isPine) in new[]
        {
            (150, 250, true), (190, 270, true), (122, 290, true), (230, 290, true), (480, 280, false), (520, 300, false), (450, 310, false), (800, 660, true), (840, 676, true), (880, 660, true),
            (150, 600, false), (190, 626, false), (140, 650, false), (440, 720, true), (490, 740, true), (640, 720, false), (690, 740, false),
            (1500, 560, false), (1560, 600, false), (1480, 620, false)
        })
        {
            if (isPine) pen.Pine(x, y, .44, x);
            else pen.Tree(x, y, .44, x);
        }
        // Houses come after mountains and trees, and cover what they meet.
        Place("dungeons", 170, 440, .38);
        Place("fortress", 560, 260, .44);
        Place("witch", 790, 390, .40);
        Place("tavern", 260, 640, .42);
        Place("dealer", 680, 600, .36);
        Place("arena", 660, 980, .34);
        Place("underworld", 1330, 640, .46);

        // First throws if no house bears the name, so the words above have to match names in
        // TownHouse.All.
        void Place(string name, double x, double y, double size) => pen.Sized(x, y, size, () => TownHouse.All.First(house => house.Name == name).Draw(pen));
    }

    static void DrawShip(Pen pen, double x, double y, double size) => pen.Sized(x, y, size, () =>
    {
        // The mast's foot is at 0, 0, where the hull, painted later, hides it. The foam comes
        // last, over the keel.
        pen.Cord(8, 4, Wood, (0, 0), (2, -118));
        pen.Cel(Smooth(Sharp(-56, -22), (-36, -66), Sharp(-46, -104), (0, -98), Sharp(44, -106), (58, -64), Sharp(48, -20), (-4, -32)), Plaster, 5, 9);
        pen.Cel(Smooth((2, -112), (26, -122), (46, -112), (44, -98), (22, -104), (2, -100)), Brick, 4, 3);
        pen.Dot(-8, -66, 7, 9, Ink);
        pen.Dot(20, -66, 7, 9, Ink);
        // Lowest in the middle, so that with the two dots above it the sail smiles.
        pen.Line(5, (-14, -46), (6, -40), (28, -48));
        pen.Cel(Smooth(Sharp(-84, -24), (-30, -4), (40, -4), Sharp(90, -34), (66, 26), (0, 36), (-58, 24)), Hex(0xA4622C), 5, 9);
        pen.Line(Foam, 9, (-96, 34), (-50, 24), (0, 38), (50, 24), (100, 34));
    });

    static void DrawCompass(Pen pen, double x, double y, double radius) => pen.At(x, y, () =>
    {
        pen.Cel(Blob(0, 0, radius * .74, radius * .74, 1, .006, 14), Paper, 5, 7);
        pen.Stroke(Oval(0, 0, radius * .56, radius * .56), 4, DarkGold);
        for (int i = 7; i >= 0; i--)
        {
            // Steps of 3 round 8 visit each point once: 5, 2, 7, 4, 1, 6, 3 and then 0. North is
            // 0, so it comes last and lies over its neighbours.
            int point = i * 3 % 8;
            // Even points turn by multiples of 90 degrees and have the full length; the odd ones
            // between them reach .62 of it.
            bool isMain = point % 2 == 0;
            pen.At(0, 0, point * 45, 1, 1, () =>
            {
                double length = isMain ? radius : radius * .62, half = radius * .16;
                pen.Cel(Polygon(1, 0, (0, -length), (half, -half), (0, 0), (-half, -half)), point == 0 ? Brick : isMain ? Gold : Sea, 4, 0);
                // Darkens only one half of the point, which makes it look folded along its middle.
                pen.Fill(Polygon(1, 0, (0, -length), (half, -half), (0, 0)), Ink.Fade(.28));
            });
        }
        pen.Cel(Blob(0, 0, 12, 12), Gold, 4, 3);
    });

    /// <summary>Faded colours, creases from years in a boot, and an edge that met a candle.</summary>
    static void Age(Pen pen)
    {
        const double Edge = 150;
        pen.Box(0, 0, Width, Height, Paper.Fade(.36));
        foreach (double x in (ReadOnlySpan<double>)[Width / 3.0, Width * 2 / 3.0]) Crease(x, 0, x + 4, Height, 1, 0);
        Crease(0, Height * .5, Width, Height * .5 + 3, 0, 1);
        var sheet = RoundBox(0, 0, Width, Height, 0);
        // Each gradient is laid over the whole sheet but has faded to nothing 150 units in from
        // its edge. In the corners two of them add up.
        foreach (var (from, to) in new[]
        {
            (new SKPoint(0, 0), new SKPoint((float)Edge, 0)), (new SKPoint(Width, 0), new SKPoint(Width - (float)Edge, 0)), (new SKPoint(0, 0), new SKPoint(0, (float)Edge)),
            (new SKPoint(0, Height), new SKPoint(0, Height - (float)Edge))
        })
            pen.Gradient(sheet, from, to, Scorched.Fade(.55), Scorched.Fade(.12), Scorched.Fade(0));

        void Crease(double fromX, double fromY, double toX, double toY, double asideX, double asideY)
        {
            using var fold = Curve(false, (fromX, fromY), ((fromX + toX) / 2 + 3, (fromY + toY) / 2 + 2), (toX, toY));
            pen.Stroke(fold, 5, Scorched.Fade(.20));
            // The light line lies 4 beside the dark one, across the fold: to the right of the
            // upright creases, below the level one.
            pen.At(asideX * 4, asideY * 4, () => pen.Stroke(fold, 4, SKColors.White.Fade(.34)));
        }
    }
}
