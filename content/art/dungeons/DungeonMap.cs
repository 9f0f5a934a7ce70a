/*
 * Draws the dungeon map as parts of 1000 by 1200 cut from one strip 8400 high, besides a sky, a
 * lower edge and the training ground. Paint picks the light and the drawing, and for a part it
 * shifts the canvas so that DrawLand can work in coordinates of the whole strip. DrawLand paints
 * the ground, then the path, then spots and plants from top to bottom. Place decides where a
 * dungeon lies, and path, sign and plants follow it. Scatter depends on the dungeon's number, not
 * on the part, so a plant cut by a seam continues in the next part.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// The long maps on which the dungeons lie, the first at the lower end: "dungeonmap/light/1" is the lowest part. The shadow world is the same
/// land on a worse day.
/// </summary>
[Draws("dungeonmap")]
sealed class DungeonMap : Painter
{
    /// <summary>
    /// Count must equal the length of Lands, which is indexed by order − 1. The highest dungeon
    /// lies at 190 + 32 × 246 = 8062, which leaves 338 up to the strip's end at 8400.
    /// </summary>
    public const int Parts = 7, Count = 33;

    const double Width = 1000, PartHeight = 1200, Height = Parts * PartHeight;

    static readonly LightTable Shadow = new("shadow", .66, .62, .44, .78, .12, Hex(0x5A1E5A)) { IsNight = true };

    /// <summary>What marks a dungeon, and the land around it.</summary>
    static readonly (Action<Pen> Sign, uint Land, Grown Plants)[] Lands =
    [
        (Things.Skull, 0x8CB04B, Grown.Trees), (Things.Wagon, 0xB09A5A, Grown.Rocks), (Things.Gate, 0x9CBA5A, Grown.Trees), (Things.Swords, 0x7A9A5A, Grown.Rocks),
        (Things.Hydra, 0x5E9A5A, Grown.Trees), (Things.Cauldron, 0x6A8A3A, Grown.Dead),
        (Things.HornedSkull, 0x8A4A34, Grown.Rocks), (Things.Splinter, 0xD8E6F4, Grown.Pines), (Things.RuneStone, 0xE2C47A, Grown.Rocks), (Things.Castle, 0x6A6470, Grown.Dead),
        (Things.Tent, 0x8FB64E, Grown.Trees), (Things.HornedSkull, 0x7A2A24, Grown.Rocks),
        (Things.Egg, 0xB08A5A, Grown.Rocks), (Things.Doll, 0x5A5A78, Grown.Dead), (Things.Elevator, 0x8A8A7A, Grown.Trees), (Things.Mask, 0x6A7A9A, Grown.Trees), (Things.Book, 0x7A8ABA, Grown.Pines),
        (Things.Ring, 0x8A4A2E, Grown.Rocks),
        (Things.Crown, 0x8AA86A, Grown.Trees), (Things.Star, 0xE8A8B8, Grown.Trees), (Things.Gift, 0xF0B8C8, Grown.Trees), (Things.Sword, 0x7A9A6A, Grown.Pines),
        (Things.Potion, 0x8A7ABA, Grown.Pines), (Things.Axe, 0xCCDAE8, Grown.Pines),
        (Things.Amulet, 0x9A5A34, Grown.Rocks), (Things.DoorOut, 0x9A9A8A, Grown.Dead), (Things.Laurel, 0xE0D4A8, Grown.Trees), (Things.OneEyed, 0x5A9A8A, Grown.Trees),
        (Things.Television, 0x5A5A9A, Grown.Rocks), (Things.Gear, 0x7A8A9A, Grown.Rocks),
        (Things.Target, 0x6A7A4A, Grown.Dead), (Things.Newspaper, 0xA8905A, Grown.Trees), (Things.Chart, 0x9AA8A8, Grown.Trees),
    ];

    enum Grown { Trees, Pines, Dead, Rocks }

    /// <summary>Where a dungeon's button belongs: from the map's left edge, and from its lower end upward.</summary>
    public static SKPoint Place(int order) => new((float)(Width / 2 + Math.Sin(order * 1.32) * 250), (float)(190 + (order - 1) * 246));

    public override IEnumerable<string> Examples =>
    [
        "dungeonmap/light/1", "dungeonmap/light/2", "dungeonmap/light/4", "dungeonmap/shadow/1", "dungeonmap/shadow/3", "dungeonmap/light/skyunderlay", "dungeonmap/light/bottomoverlay",
        "dungeonmap/training"
    ];

    public override SKSizeI Size(ArtName name) => name[2] switch
    {
        "skyunderlay" => new(1400, 1400),
        "bottomoverlay" => new(1400, 420),
        _ => new((int)Width, (int)PartHeight),
    };

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var pen = new Pen(canvas) { Light = name[1] == "shadow" ? Shadow : LightTable.Day };
        // Training is tested first because its name has no third piece.
        if (name[1] == "training") DrawTraining(pen);
        else if (name[2] == "skyunderlay") DrawSky(pen);
        else if (name[2] == "bottomoverlay") DrawEdge(pen);
        else
        {
            // Part 1 is the lowest, so its top is 8400 − 1200 = 7200, and part 7 begins at 0.
            double top = Height - name.Number(2, 1) * PartHeight;
            // The clip is set before the shift and so holds to the picture itself; DrawLand draws
            // beyond its part.
            canvas.ClipRect(new SKRect(0, 0, (float)Width, (float)PartHeight));
            canvas.Translate(0, (float)-top);
            DrawLand(pen, top, top + PartHeight);
        }
    }

    /// <summary>
    /// Turns the upward count of Place into the canvas direction: dungeon 1, 190 above the lower
    /// end, lies at 8210.
    /// </summary>
    static double Y(int order) => Height - Place(order).Y;

    static void DrawLand(Pen pen, double top, double bottom)
    {
        const double Reach = 420;
        // Takes in dungeons beyond both edges, because their patches, plants and stretch of path
        // reach into this part. Part 2, from 6000 to 7200, holds dungeons 6 to 9 but works with 2
        // to 12.
        int first = Math.Max(1, (int)((Height - bottom - 190) / 246) - 2), last = Math.Min(Count, (int)((Height - top - 190) / 246) + 4);
        // The nine stops include both edges, so two parts that meet at a seam compute the same
        // colour there.
        var land = Enumerable.Range(0, 9).Select(i => At(top + (bottom - top) * i / 8)).ToArray();
        pen.GradientDown(RoundBox(0, top, Width, bottom - top, 0), land);
        for (int order = last; order >= first; order--)
        {
            double y = Y(order), x = Place(order).X;
            var colour = Hex(Lands[order - 1].Land);
            for (var i = 0; i < 12; i++)
            {
                double at = Dice.At(order, i) * Width, height = y + Dice.SwingAt(order, i + 20) * 170;
                pen.Fill(Blob(at, height, 90 + Dice.At(order, i + 40) * 150, 16 + Dice.At(order, i + 60) * 34, order + i, .12), (i % 2 == 0 ? colour.Light(.8) : colour.Shade(.6)).Fade(.35));
            }
        }
        DrawPath(pen, first, last);
        var things = new List<(double Y, Action Draw)>();
        for (int order = first; order <= last; order++)
        {
            // The draw actions run after the loop, when order has already passed last, so each
            // needs its own copy.
            int number = order;
            double x = Place(order).X, y = Y(order);
            things.Add((y, () => DrawSpot(pen, x, y, number)));
            for (var i = 0; i < 7; i++)
            {
                // Five plants go to the half opposite the dungeon, x 590 to 970 when it lies on
                // the left. The last two go to the outer margin on the dungeon's own side.
                double side = x < Width / 2 ? 1 : -1, at = Width / 2 + side * (90 + Dice.At(order, i + 100) * 380), foot = y - 110 + Dice.At(order, i + 120) * 220;
                if (i > 4) at = Width / 2 - side * (400 + Dice.At(order, i) * 90);
                int seed = order * 9 + i;
                double sign = x + (x < Width / 2 ? -176 : 176);
                // Keeps 170 free to either side of the button, and 130 around the sign unless the
                // plant stands high enough to be drawn behind it. The sign's distance of 176 is
                // repeated from DrawSpot, so change both together.
                if (Math.Abs(at - x) > 170 && (Math.Abs(at - sign) > 130 || foot < y - 60)) things.Add((foot, () => DrawPlant(pen, Lands[number - 1].Plants, at, foot, seed)));
            }
        }
        // Lower things are nearer and cover those above them. Things with their foot up to 420
        // outside are still drawn, since a treetop or a sign can reach into the part.
        foreach (var (y, draw) in things.OrderBy(thing => thing.Y))
            if (y > top - Reach && y < bottom + Reach) draw();

        SKColor At(double y)
        {
            // This order counts from 0 and keeps its fraction: y 8087 gives .5, an equal mix of
            // the lands of dungeons 1 and 2. The clamp holds the end colours beyond the first and
            // last dungeon.
            double order = Math.Clamp((Height - y - 190) / 246, 0, Count - 1);
            var from = (int)order;
            return Hex(Lands[from].Land).Mix(Hex(Lands[Math.Min(from + 1, Count - 1)].Land), order - from).Mix(Hex(0x9AA05A), .25);
        }
    }

    static void DrawPath(Pen pen, int first, int last)
    {
        var knots = new Knot[last - first + 1];
        for (var i = 0; i < knots.Length; i++) knots[i] = (Place(first + i).X, Y(first + i));
        using var path = Curve(false, knots);
        pen.Stroke(path, 76, Hex(0x4A3A2A).Fade(.4));
        pen.Stroke(path, 62, Hex(0xE6D0A0));
        using var dashes = SKPathEffect.CreateDash([26, 34], 0);
        // This paint goes to the canvas without the pen's help, so the light is applied by hand;
        // otherwise the dashes would keep their day colours in the shadow world. The round caps
        // lengthen each dash from 26 to 35 and shorten the gap from 34 to 25.
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 9, StrokeCap = SKStrokeCap.Round, Color = pen.Light.Apply(Hex(0xB08A5A)), PathEffect = dashes };
        pen.Canvas.DrawPath(path, paint);
    }

    /// <summary>Room for the button, and the dungeon's sign on a rock beside it.</summary>
    static void DrawSpot(Pen pen, double x, double y, int order)
    {
        var earth = Hex(Lands[order - 1].Land).Mix(Hex(0xE6D0A0), .6);
        var clearing = Blob(x, y, 142, 86, order, .04, 14);
        pen.Fill(clearing.Moved(5, 11), Hex(0x2A1E20).Fade(.35));
        pen.Ink(clearing, 4);
        pen.GradientDown(clearing, earth.Light(.7), earth, earth.Shade(.5));
        // The sign goes toward the nearer edge of the map, which leaves the wider side to the
        // plants.
        double side = x < Width / 2 ? -1 : 1, signX = x + side * 176;
        pen.Rock(signX, y + 66, 170, order, Hex(0xA89C90));
        pen.Thing(Lands[order - 1].Sign, signX, y - 46, 176, side * 3);
    }

    static void DrawPlant(Pen pen, Grown kind, double x, double y, int seed)
    {
        double size = .72 + Dice.At(seed, 3) * .4;
        switch (kind)
        {
            case Grown.Pines: pen.Pine(x, y, size, seed); break;
            case Grown.Dead: pen.DeadTree(x, y, size * 1.1, seed); break;
            case Grown.Rocks: pen.Rock(x, y, 100 * size, seed); break;
            default: pen.Tree(x, y, size, seed); break;
        }
    }

    static void DrawSky(Pen pen)
    {
        pen.Heaven(1400, 1400, 1300);
        for (var i = 0; i < 13; i++) pen.Cloud(Dice.At(i, 1) * 1400, 160 + Dice.At(i, 2) * 1100, 200 + Dice.At(i, 3) * 260, i);
    }

    static void DrawEdge(Pen pen)
    {
        // Each nearer row is darker, shifted by 60 and drawn over the one behind. The last is
        // placed at 450, below the picture's edge at 420, so no gap shows under it.
        for (var row = 0; row < 3; row++)
            for (var i = 0; i < 9; i++) pen.Bush(i * 175 + row * 60 - 20, 330 + row * 60, 230, i + row * 11, Hex(0x3F6E3A).Shade(row * .4));
    }

    public static void DrawTraining(Pen pen)
    {
        pen.GradientDown(RoundBox(0, 0, Width, PartHeight, 0), Hex(0xA8C468), Hex(0x8CB04B), Hex(0x6A9040));
        for (var i = 0; i < 60; i++) pen.Fill(Blob(Dice.At(i, 1) * Width, Dice.At(i, 2) * PartHeight, 90 + Dice.At(i, 3) * 120, 20, i, .14), (i % 2 == 0 ? Hex(0xC8DA7A) : Hex(0x5E8A3C)).Fade(.3));
        var yard = Blob(500, 640, 400, 260, 3, .03, 18);
        pen.Ink(yard, 6);
        pen.GradientDown(yard, Hex(0xEAD6A0), Hex(0xC8A468));
        for (var i = 0; i < 8; i++) pen.Tree(60 + i * 126, 190 + i % 3 * 40, .9 + i % 2 * .2, i);
        pen.Fence(100, 430, 380, 1.7, 3);
        pen.Fence(560, 430, 380, 1.7, 5);
        foreach (var (thing, x, y, size) in new (Action<Pen>, double, double, double)[] { (Things.Target, 230, 560, 190), (Things.Target, 770, 560, 190), (Things.Swords, 250, 800, 150),
            (Things.Shield, 740, 800, 150) }) pen.Thing(thing, x, y, size);
        pen.Tent(200, 1060, 1.1, Sea, 3);
        pen.Tent(800, 1060, 1.1, Brick, 5);
        for (var i = 0; i < 5; i++) pen.HayBale(340 + i * 80, 1100 + i % 2 * 30, 1, i);
    }
}
