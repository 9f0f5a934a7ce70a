/*
 * Registers the pictures of the arena manager, the fortress advice and the party hats. Numbered
 * ones go through AddFrames, the others through Add, with callbacks that take the canvas size
 * where the drawing depends on it. People and wares are built as a Figure and all pass through
 * DrawFigure, while boards, tags and rolls are drawn straight with the pen. The two rune pictures
 * scatter their stones by fixed seeds, so they come out alike each time. Only the rune heap goes
 * on beyond its canvas, and Further says how far.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// Small things of features that run by themselves: the arena manager ("manager/shopitem/3"), advice in the fortress ("manager/smiley/2") and the mounts' party hats ("manager/hat/1").
/// </summary>
[Draws("manager")]
sealed class Managers : ListedPainter
{
    public const int Smileys = 5, Hats = 4, ShopItems = ArenaTrades.Count;

    static readonly SKColor Paper = Hex(0xF0E1BB), Wood = Hex(0x8A5632);

    public Managers()
    {
        SKSizeI hatch = new(620, 660), card = new(360, 480), halo = new(420, 420);
        // Frame numbers start at 1, so the five faces get a joy of 0, .25, .5, .75 and 1. The 1.0
        // forces a fraction; whole numbers would give 0 for all but the last.
        AddFrames("smiley", Smileys, new(128, 128), (pen, number) => DrawSmiley(pen, (number - 1) / (Smileys - 1.0)));
        AddFrames("hat", Hats, new(150, 190), DrawHat);
        AddFrames("shopitem", ShopItems, new(360, 360), (pen, number) => DrawFigure(pen, new(360, 360), figure => new ArenaTrades(figure).Draw(number)));
        // Both states of the booth share one canvas size, so that one can replace the other
        // without a shift.
        foreach (string name in (string[])["merchant", "merchantclosed"])
            Add(name, hatch, pen => DrawFigure(pen, hatch, figure => new Merchant(figure).Draw(isOpen: name != "merchantclosed")));
        Add("merchantportrait", new(860, 1090), (pen, size) => DrawFigure(pen, size, figure => new Merchant(figure).DrawBooth()));
        Add("merchantitembackground", card, (pen, size) => Board(pen, size, Wood));
        Add("merchantitembackgroundhover", card, (pen, size) => Board(pen, size, Gold));
        Add("merchantsoldoutbackground", new(360, 90), (pen, size) => pen.Cel(RoundBox(6, 8, size.Width - 12, size.Height - 16, 10), Brick, 5, 8));
        Add("merchanttimerbackground", new(440, 126), (pen, size) => pen.Cel(RoundBox(6, 6, size.Width - 12, size.Height - 12, 16), Hex(0x4A2E1E), 5, 6));
        Add("pricetag", new(250, 84), DrawPriceTag);
        foreach (string name in (string[])["packageglow", "toprunebackgroundglow", "bannerbackgroundglow"]) Add(name, halo, pen => pen.Glow(210, 210, 205, Hex(0xFFE27A).Fade(.8)));
        Add("toprune", halo, pen => pen.Thing(Things.RuneStone, 210, 210, 380));
        Add("banneropened", new(1100, 660), DrawBill);
        Add("movingbannerbottom", new(1180, 96), DrawRoll);
        Add("bottomrunesbackground", new(Wide.Width, 200), DrawRuneHeap);
        Add("runerain", Wide, DrawRuneRain);
    }

    /// <summary>How far the heap of runes goes on at its sides.</summary>
    const int Side = 460;

    public override SKRect Further(ArtName name) => name[1] == "bottomrunesbackground" ? new(Side, 0, Side, 0) : SKRect.Empty;

    static void DrawFigure(Pen pen, SKSizeI size, Action<Figure> draw)
    {
        // The line widths are set before draw runs, and DrawIn comes after it, because it paints
        // what draw has put into the figure.
        var figure = new Figure(pen.Dice) { InkWidth = 4.4, ContourWidth = 6.5 };
        draw(figure);
        figure.DrawIn(pen.Canvas, SKRect.Create(size), ground: false);
    }

    static void DrawPriceTag(Pen pen)
    {
        pen.Cel(Polygon(1, 1, (6, 42), (40, 6), (244, 6, 0, 8), (244, 78, 0, 8), (40, 78)), Paper, 4, 6);
        pen.Dot(32, 42, 7, 7, Ink);
    }

    static void DrawBill(Pen pen, SKSizeI size)
    {
        pen.Cel(Polygon(3, 2, (14, 0), (size.Width - 14, 0), (size.Width - 16, size.Height - 10), (16, size.Height - 8)), Paper, 7, 14);
        foreach (int side in Sides) pen.Box(size.Width / 2 + side * (size.Width / 2 - 40) - 5, 0, 10, size.Height - 14, Gold);
        foreach (int y in (int[])[126, 528]) pen.Box(90, y, size.Width - 180, 4, Wood.Fade(.6));
    }

    static void DrawRoll(Pen pen, SKSizeI size)
    {
        pen.Cord(64, 48, Hex(0xD8C08A), (50, 48), (size.Width - 50, 48));
        foreach (int x in (int[])[38, size.Width - 38]) pen.Cel(Blob(x, 48, 30, 36, 3, .01), Gold, 6, 8);
    }

    /// <summary>Highest at the sides, where the shopkeepers stand in it.</summary>
    static void DrawRuneHeap(Pen pen, SKSizeI size)
    {
        const int Rows = 4, Step = 66;
        // From the top row down, so that the lower rows stand in front. Odd rows are shifted by
        // half a step, 33.
        for (int row = Rows - 1; row >= 0; row--)
        {
            int first = row % 2 * Step / 2;
            pen.Around(size.Width, size.Height, () =>
            {
                // One run continues the row to the left by 8 * 66 = 528, enough for Side; the one
                // after the middle run does so on the right. All three keep to the same grid, so
                // the spacing holds across the edges.
                for (int x = first - 8 * Step; x < first; x += Step) DrawRune(x, row);
            });
            for (int x = first; x < size.Width + Step; x += Step) DrawRune(x, row);
            pen.Around(size.Width, size.Height, () =>
            {
                for (int x = first + (size.Width / Step + 1) * Step; x < size.Width + Side + Step; x += Step) DrawRune(x, row);
            });
        }

        void DrawRune(int x, int row)
        {
            int seed = x + row;
            double outward = Math.Abs(2.0 * x / size.Width - 1);
            // Outward is 0 in the middle, 1 at the edges and more beyond them. In the middle only
            // row 0 stays; at a quarter of the width (.5 * 5 = 2.5) rows 0 to 2 do, and from .6
            // outwards all four.
            if (row > outward * (Rows + 1)) return;
            pen.Thing(Things.RuneStone, x, size.Height - 12 - row * 42 + Dice.SwingAt(seed, 1) * 10, 116 - row * 8, Dice.SwingAt(seed, 2) * 50);
        }
    }

    /// <summary>Runes rain through a violet sunburst.</summary>
    static void DrawRuneRain(Pen pen, SKSizeI size)
    {
        const int Rays = 28, Runes = 26;
        double middle = size.Width / 2.0;
        pen.GradientDown(RoundBox(0, 0, size.Width, size.Height, 0), Hex(0x1E1648), Hex(0x3A2068), Hex(0x2A6A9A));
        // The wedges stand about 12.9° apart and are about 6.4° wide, so light and gap are nearly
        // equal.
        for (int i = 0; i < Rays; i++)
            pen.At(middle, 170, i * 360.0 / Rays, 1, 1, () => pen.Fill(Polygon(1, 0, (0, 0), (-100, 1800), (100, 1800)), Hex(0xB890FF).Fade(.09)));
        for (int i = 0; i < Runes; i++)
        {
            // Runes alternate between the sides and keep 630 clear on either side of the middle.
            // The remainder spreads them over the next 470: i = 3 gives 570 % 470 = 100, so 730
            // from the middle.
            double x = middle + Sides[i % 2] * (630 + i * 190 % 470);
            double y = 40 + i * 36;
            double height = 44 + Dice.At(i, 2) * 56;
            // The trail ends at the rune's centre and is painted first, so the stone hides its
            // lower end.
            pen.GradientDown(RoundBox(x - height * .2, y - height * 2, height * .4, height * 2, 0), Hex(0x8AE8FF).Fade(0), Hex(0x8AE8FF).Fade(.3));
            pen.Thing(Things.RuneStone, x, y, height, Dice.SwingAt(i, 3) * 40);
        }
    }

    static void Board(Pen pen, SKSizeI size, SKColor wood)
    {
        // The width is the seed of the outline, so the normal and the hover card have the same
        // shape and differ only in colour.
        pen.Cel(Polygon(size.Width, 2, (8, 10, 0, 16), (size.Width - 8, 8, 0, 16), (size.Width - 6, size.Height - 10, 0, 16), (6, size.Height - 8, 0, 16)), wood, 7, 11);
        pen.Cel(RoundBox(24, 24, size.Width - 48, size.Height - 48, 10), Hex(0x4A2E1E), 4, 6);
    }

    /// <param name="joy">From "rather not" at 0 to "why are you still here" at 1.</param>
    static void DrawSmiley(Pen pen, double joy)
    {
        // Two mixes in a row: red turns to yellow up to a joy of .5, then yellow to green. The
        // limits keep each one still during the other's half.
        pen.Cel(Blob(64, 64, 54, 54, 2, .006, 16), Hex(0xD8402E).Mix(Hex(0xF0C842), Math.Min(1, joy * 2)).Mix(Hex(0x7AC04A), Math.Max(0, joy * 2 - 1)), 6, 10);
        foreach (int side in Sides)
        {
            pen.Dot(64 + side * 19, 52, 7, 10, Ink);
            pen.Stroke(Curve(false, (64 + side * 30, 34 - joy * 6), (64 + side * 12, 34 + (1 - joy) * 8)), 6, Ink);
        }
        // Runs from -17 to 17: at 0 the ends of the mouth hang 17 below its middle, at .5 it is
        // straight, at 1 it smiles.
        double bend = (joy - .5) * 34;
        pen.Stroke(Curve(false, (40, 86 - bend * .5), (64, 86 + bend * .5), (88, 86 - bend * .5)), 7, Ink);
    }

    static void DrawHat(Pen pen, int number)
    {
        SKColor[] colours = [Hex(0xD8402E), Hex(0x3F8FB0), Hex(0x8A5AC0), Hex(0x4E9A4A)];
        var cone = Polygon(number, 1, (24, 172, 12, 6), (75, 30, 0, 8), (126, 172, 0, 6));
        // The number starts at 1, and the remainder begins the colours anew after the fourth.
        pen.Cel(cone, colours[(number - 1) % colours.Length], 7, 11);
        pen.Clip(cone, () =>
        {
            for (int i = 0; i < 9; i++) pen.Dot(40 + i % 3 * 34, 76 + i / 3 * 42, 9, 9, i % 2 == 0 ? Gold : Hex(0xFFF6DC));
        });
        pen.Cel(Puff(75, 26, 22, 20, 3, 9, .7), Hex(0xFFF6DC), 5, 4);
    }
}
