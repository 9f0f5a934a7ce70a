/*
 * Lists the pictures of the dice game by name and size, each with the code that paints it. The
 * constructor does all the listing; the painting runs through the static methods, which get the
 * pen and keep no state between calls. DrawBowl builds on DrawRack and DrawFelt, DrawNap gives
 * both table and felt their fibres, and DrawTakings piles up single coins. Everything is painted
 * from back to front in the pixels of the listed size, so the order of the statements decides what
 * covers what.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// What Ferro plays on and with: "gambler/table", "gambler/bowl", "gambler/dicecup", "gambler/candle", "gambler/takings", a cup's "gambler/shadow",
/// and the faces of the dice, "gambler/face/1" to 6 and "gambler/face/epic", with what they win, "gambler/prize/1".
/// </summary>
[Draws("gambler")]
sealed class GamblersThings : ListedPainter
{
    /// <summary>
    /// Side of the square pictures for faces, prizes and multipliers. DrawFace also uses fixed
    /// numbers, such as the inset of 17 and the icon size of 120, which do not follow when this
    /// changes.
    /// </summary>
    const int FaceSide = 160;

    static readonly SKColor Baize = Hex(0x2E7A52), Walnut = Hex(0x7A4526), Velvet = Hex(0xA02838), Bone = Hex(0xFFF3D4), Gloom = Hex(0x160A1E);
    static readonly SKColor Leather = Hex(0x9A5B2E), Wax = Hex(0xF7EBCB), Candlelight = Hex(0xFFB347);

    /// <summary>Each prize lies on enamel of its own colour, so that equal faces are seen at a glance.</summary>
    static readonly Dictionary<string, (Action<Pen> Prize, uint Enamel)> Faces = new()
    {
        ["1"] = (Things.Coin, 0x2C56A0),
        ["2"] = (Things.StoneBlocks, 0xF0923A),
        ["3"] = (Things.Wooden, 0x8CC050),
        ["4"] = (Things.Soul, 0x2E2440),
        ["5"] = (Things.Splinter, 0xF2A8D0),
        ["6"] = (Things.Hourglass, 0x2F9A94),
        ["epic"] = (Things.Chest, 0x9A4EC8),
    };

    public GamblersThings()
    {
        Add("table", new(2400, 1400), DrawTable);
        Add("bowl", new(1200, 1100), DrawBowl);
        Add("dicecup", new(260, 320), DrawDiceCup);
        Add("candle", new(420, 520), DrawCandle);
        // The oval stays 50 from the sides and 23 from top and bottom, which leaves the blur room
        // to fade out before the picture's edge.
        Add("shadow", new(360, 110), pen => pen.Blur(Oval(180, 55, 130, 32), Gloom.Fade(.6), 7));
        Add("takings", new(420, 260), DrawTakings);
        // One drawing serves the whole family, as the label is made from the number in the
        // picture's name: 5 gives "5x".
        AddFamily("times/#", [5], name => new(new(FaceSide, FaceSide), pen => pen.Text($"{name.Number(2)}x", 97, 137, 62, Gold, .5, 7)));
        // The loop's variables are new in each round, so every stored lambda keeps its own prize
        // and enamel, although it runs later.
        foreach (var (name, (prize, enamel)) in Faces)
        {
            Add($"face/{name}", new(FaceSide, FaceSide), pen => DrawFace(pen, prize, Hex(enamel)));
            Add($"prize/{name}", new(FaceSide, FaceSide), pen => pen.Icon(prize, FaceSide / 2, FaceSide / 2, FaceSide));
        }
    }

    static void DrawFace(Pen pen, Action<Pen> prize, SKColor enamel)
    {
        const double Middle = FaceSide / 2.0;
        pen.Gradient(RoundBox(0, 0, FaceSide, FaceSide, 0), SKPoint.Empty, new SKPoint(FaceSide, FaceSide), Bone, Bone, Hex(0xEBD4A4));
        var inlay = RoundBox(17, 17, FaceSide - 34, FaceSide - 34, 34);
        // The stroke is centred on the edge and the fill comes after it, so only its outer half, 3
        // of 6, stays as a rim.
        pen.Stroke(inlay, 6, Hex(0xB8945C));
        pen.Fill(inlay, enamel);
        pen.Band(inlay, 5, 7, enamel.Shade(1.2));
        pen.Icon(prize, Middle, Middle - 1, 120);
    }

    /// <summary>The far edge is the picture's top; the near one is never seen.</summary>
    static void DrawTable(Pen pen)
    {
        var cloth = RoundBox(0, 30, 2400, 1370, 0);
        pen.GradientDown(cloth, Baize.Light(.25), Baize.Shade(.5), Baize.Shade(1.6), Baize.Shade(2));
        pen.Glow(1000, 240, 1100, Hex(0xE8D060).Fade(.2), .42);
        DrawNap(pen, new SKRect(0, 60, 2400, 1400), Baize, 420);
        pen.Stroke(Curve(false, (-20, 92), (1200, 94), (2420, 92)), 5, Gold.Fade(.55));
        pen.Stroke(Curve(false, (-20, 106), (1200, 108), (2420, 106)), 2.5, Gold.Fade(.45));
        pen.Stroke(Oval(2130, 640, 58, 34), 7, Gloom.Fade(.2));
        pen.Stroke(Oval(2166, 664, 58, 34), 5, Gloom.Fade(.14));
        // Darkens the sides only: the stops .25 and .6 leave the cloth clear from x = 600 to x =
        // 1440.
        pen.Gradient(cloth, SKPoint.Empty, new SKPoint(2400, 0), [Gloom.Fade(.45), Gloom.Fade(0), Gloom.Fade(0), Gloom.Fade(.5)], [0, .25f, .6f, 1]);
        pen.Box(0, 44, 2400, 22, Gloom.Fade(.3));
        // The rail goes on last to cover the cloth's upper edge at 30, and runs 20 past both sides
        // so that its outlined ends stay out of the picture.
        pen.Cel(RoundBox(-20, 5, 2440, 44, 10), Walnut, 5, 9);
        for (int nail = 0; nail < 40; nail++) pen.Cel(Oval(30 + nail * 60, 30, 6, 6), Gold, 2, 2);
    }

    static void DrawNap(Pen pen, SKRect area, SKColor cloth, int count)
    {
        var dice = new Dice("nap");
        // Each fibre takes x, y, length, tone and slant from one sequence in this order; a throw
        // added in between shifts all that follow. Only the start is kept inside the area: a fibre
        // may run up to 46 beyond its right side, so the caller has to cut it off where that
        // matters.
        for (int i = 0; i < count; i++)
        {
            double x = dice.Between(area.Left, area.Right);
            double y = dice.Between(area.Top, area.Bottom);
            double length = dice.Between(14, 46);
            var tone = dice.Chance(.5) ? cloth.Light(1.2) : cloth.Shade(1.6);
            pen.Line(tone.Fade(.16), 3, (x, y), (x + length, y + dice.Swing(4)));
        }
    }

    /// <summary>The felt and the rack stand where the camera of the dice sees the floor and the kept row.</summary>
    static void DrawBowl(Pen pen)
    {
        const double X = 600;
        pen.Blur(Oval(X + 12, 740, 556, 330), Gloom.Fade(.6), 12);
        // Must come before the bowl: the rack's arms end at y = 367, where the rim then hides
        // them.
        DrawRack(pen, X, 157);
        pen.Cel(Oval(X, 712, 548, 346), Walnut.Shade(.9), 7, 14);
        var rim = Oval(X, 658, 562, 350);
        pen.Cel(rim, Walnut.Light(.25), 7, 12);
        for (int stud = 0; stud < 28; stud++)
        {
            // The half step keeps studs off the exact top, bottom and sides. They run between the
            // lip, 508 wide from the centre, and the rim, 562.
            double angle = (stud + .5) * Math.Tau / 28;
            pen.Cel(Oval(X + Math.Cos(angle) * 538, 656 + Math.Sin(angle) * 326, 8, 8), Gold, 3, 3);
        }
        var lip = Oval(X, 652, 508, 300);
        // The fill after it covers the cord's inner half. The ink line further down comes last, to
        // tidy the edge at which the felt is clipped.
        pen.Cord(lip.Path, 20, 11, Gold);
        pen.GradientDown(lip, Velvet.Shade(1.7), Velvet.Shade(1.1), Velvet.Shade(.5));
        pen.Clip(lip, () => DrawFelt(pen, lip));
        pen.Stroke(lip, 4, Ink);
        pen.Line(Warm.Fade(.7), 7, (92, 520), (190, 424), (340, 354));
    }

    static void DrawFelt(Pen pen, Shape lip)
    {
        const double X = 600, Y = 672;
        for (int pleat = 0; pleat < 44; pleat++)
        {
            double cos = Math.Cos(pleat * Math.Tau / 44);
            double sin = Math.Sin(pleat * Math.Tau / 44);
            // A pleat runs from the floor's edge to just past the lip, 510 against 508, and the
            // caller's clip trims it. The 652 is the height of the lip's centre in DrawBowl, so
            // move both together.
            pen.Line(Gloom.Fade(.35), 4, (X + cos * 462, Y + sin * 264), (X + cos * 510, 652 + sin * 302));
        }
        var floor = Oval(X, Y, 462, 264);
        pen.Stroke(floor, 7, Gloom.Fade(.5));
        pen.Fill(floor, Velvet);
        pen.Glow(X + 20, Y + 10, 470, Hex(0xFF9A50).Fade(.3), .6);
        // The bounds are a rectangle round an oval, so some fibres land on the pleats; the clip to
        // the lip keeps them off the wood.
        DrawNap(pen, floor.Bounds, Velvet, 160);
        // Paint and dash effect hold native memory, which is freed at the end of the method, the
        // paint first.
        using var stitches = SKPathEffect.CreateDash([16, 12], 0);
        using var thread = new SKPaint { IsAntialias = true, Color = Gold.Fade(.55), Style = SKPaintStyle.Stroke, StrokeWidth = 4, PathEffect = stitches };
        pen.Canvas.DrawPath(Oval(X, Y, 428, 234).Path, thread);
        pen.Stroke(Oval(X, Y, 150, 100), 4, Gold.Fade(.22));
        pen.Fill(Polygon(2, 1, (X - 52, Y - 58), (X + 52, Y - 58), (X + 42, Y + 26),
            (X + 92, Y + 22), (X + 70, Y + 52, -8), (X - 70, Y + 52), (X - 92, Y + 22), (X - 42, Y + 26)), Gold.Fade(.2));
        // The shadow that the lip casts inwards: a box with the lip's shape cut out 30 to the
        // right and 34 down. Inside the clip, only a crescent at the upper left is left of it.
        pen.Blur(RoundBox(0, 200, 1200, 900, 0) - lip.Moved(30, 34), Gloom.Fade(.5), 16);
    }

    /// <summary>A lined tray on two brass arms. The row of kept dice is centred, so it has no single places.</summary>
    static void DrawRack(Pen pen, double x, double y)
    {
        foreach (int side in Sides)
        {
            pen.Cord(26, 15, DarkGold, (x + side * 230, y + 60), (x + side * 262, y + 120), (x + side * 226, y + 166), (x + side * 240, y + 210));
            pen.Cel(Oval(x + side * 322, y, 24, 24), Gold, 5, 6);
        }
        // Arms, knobs and crest come before the tray, which covers their inner ends. The crest
        // rises 146 above y; DrawBowl passes 157, so 11 remain to the picture's top.
        pen.Cel(Smooth(Sharp(x - 170, y - 80), (x - 96, y - 104), (x - 50, y - 134),
            (x, y - 146), (x + 50, y - 134), (x + 96, y - 104), Sharp(x + 170, y - 80)), Walnut, 6, 9);
        pen.Cel(RoundBox(x - 312, y - 90, 624, 182, 34), Walnut.Light(.25), 7, 12);
        var lining = RoundBox(x - 286, y - 66, 572, 134, 18);
        pen.Cord(lining.Path, 16, 8, Gold);
        pen.Fill(lining, Velvet.Shade(.8));
        pen.Band(lining, 12, 16, Gloom.Fade(.45));
        pen.Icon(Things.Lock, x, y - 112, 54);
    }

    /// <summary>Its mouth is up; the screen turns it over.</summary>
    static void DrawDiceCup(Pen pen)
    {
        var cup = Smooth(Sharp(24, 56), Sharp(236, 56), (220, 170), Sharp(204, 282), (130, 304), Sharp(56, 282), (40, 170));
        pen.Cel(cup, Leather, 7, 24);
        // The two cords run past the leather on purpose, and the clip ends them at its outline.
        pen.Clip(cup, () =>
        {
            pen.Cord(26, 17, Gold, (20, 96), (130, 124), (240, 96));
            pen.Cord(22, 13, Gold, (40, 252), (130, 276), (220, 252));
            for (int stitch = 0; stitch < 4; stitch++)
                foreach (int side in Sides) pen.Line(Parchment, 4, (130 - side * 12, 150 + stitch * 28), (130 + side * 12, 168 + stitch * 28));
        });
        pen.Cel(Oval(130, 56, 108, 36), Leather.Light(.7), 6, 5);
        pen.GradientDown(Oval(130, 57, 92, 25), Gloom, Velvet.Shade(1));
    }

    /// <summary>A candle in a bottle that has served many nights.</summary>
    static void DrawCandle(Pen pen) => pen.At(210, 490, () =>
    {
        // The origin is the bottle's foot, 30 above the picture's lower edge, and heights are
        // negative.
        pen.GroundShadow(24, 2, 110, 26, .7);
        pen.Cel(Smooth(Sharp(-18, -190), Sharp(18, -190), (20, -130), (60, -84), (62, -24), (36, 2), (-36, 2), (-62, -24), (-60, -84), (-20, -130)),
            Hex(0x3F6FA8), 6, 14);
        pen.Cel(Smooth(Sharp(-60, -62), (0, -50), Sharp(61, -62), (60, -20), (36, 4), (-36, 4), (-60, -20)), Hex(0xD8A860), 5, 9);
        for (int cane = -2; cane <= 2; cane++) pen.Line(Wood.Fade(.7), 3, (cane * 22, -52), (cane * 21, -24), (cane * 15, 0));
        // Drips and candle are added up to one shape, so that a single outline runs round them
        // all. It follows the bottle because the wax runs down over its neck.
        pen.Cel(Tube((-16, -190, 9), (-24, -150, 8), (-30, -112, 9)) + Tube((14, -190, 9), (20, -140, 9)) + RoundBox(-19, -262, 38, 96, 10), Wax, 5, 7);
        pen.Flame(0, -266, 1.3);
        pen.Glow(0, -286, 200, Candlelight.Fade(.5));
    });

    static void DrawTakings(Pen pen)
    {
        // Sorted by Y, so nearer stacks cover those behind; put a new one in its place. Coins rise
        // by 15, and the tallest stack has its top coin at 186 - 9 * 15 = 51, still inside the
        // picture.
        ReadOnlySpan<(int X, int Y, int Count)> stacks = [(200, 186, 10), (116, 200, 6), (284, 204, 7), (190, 226, 3), (350, 230, 1), (62, 232, 1)];
        pen.GroundShadow(224, 218, 196, 38, .7);
        foreach (var (x, y, count) in stacks)
            for (int coin = 0; coin < count; coin++) DrawCoin(pen, x + Dice.SwingAt(x, coin) * 5, y - coin * 15);
    }

    static void DrawCoin(Pen pen, double x, double y)
    {
        // The dark oval lies 9 lower than the bright one, and what is left uncovered becomes the
        // coin's edge.
        pen.Cel(Oval(x, y + 5, 40, 17), DarkGold, 3.5, 0);
        pen.Cel(Oval(x, y - 4, 40, 16), Gold, 2, 4, false);
        pen.Stroke(Oval(x, y - 4, 26, 9), 2.5, DarkGold);
    }
}
