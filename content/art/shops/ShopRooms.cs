using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The weapon shop and the magic shop, their keepers and whatever else blinks there.</summary>
[Draws("shop")]
sealed class ShopRooms : Painter
{
    public const int BlinkFrames = 3;

    const double Width = Interiors.Width, Height = Interiors.Height, Counter = Interiors.CounterTop;

    public override IEnumerable<string> Examples => new[]
    {
        "weaponbackgrounddaysprite", "magicbackgroundsprite", "backgroundlampflickersprite", "brannocknormalsprite", "brannocknightsprite", "brannocknormalblinksprites/2", "brannocktalks/3",
        "quibbetnormalsprite", "quibbetnightsprite", "quibbetnormalblinksprites/2",
        "weaponepicsprite", "magicepicsprite", "magichourglasseventsprite", "macebowlsprite", "maskblinksprites/1", "maskblinksprites/2", "batblinksprites/1", "batblinksprites/2",
        "slimeblinkleftsprites/1", "slimeblinkrightsprites/2", "slimeblinktopsprites/1",
    }.Select(part => $"shop/{part}");

    public override SKSizeI Size(ArtName name) => name[1] switch
    {
        "weaponbackgrounddaysprite" or "magicbackgroundsprite" or "backgroundlampflickersprite" => new((int)Width, (int)Height),
        "macebowlsprite" => new(300, 300),
        "maskblinksprites" => new(220, 260),
        "batblinksprites" => new(300, 220),
        "slimeblinkleftsprites" or "slimeblinkrightsprites" or "slimeblinktopsprites" => new(200, 180),
        "weaponepicsprite" or "magicepicsprite" or "magichourglasseventsprite" => new(700, 260),
        _ => Shopkeepers.Size,
    };

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var pen = new Pen(canvas);
        double shut = (name.Number(2, 1) - 1) switch { 0 => .55, 1 => 1, _ => .6 };
        switch (name[1])
        {
            case "weaponbackgrounddaysprite": DrawArmoury(pen); break;
            case "magicbackgroundsprite": DrawMagicShop(pen); break;
            case "backgroundlampflickersprite": pen.Glow(LampX, 330, 700, Hex(0xB08AFF).Fade(.5)); break;
            case "brannocknormalsprite" or "brannocknightsprite": Shopkeepers.Draw(canvas, false, name[1].Contains("night"), 0); break;
            case "quibbetnormalsprite" or "quibbetnightsprite": Shopkeepers.Draw(canvas, true, name[1].Contains("night"), 0); break;
            case "brannocknormalblinksprites" or "brannocknightblinksprites": Shopkeepers.Draw(canvas, false, name[1].Contains("night"), shut); break;
            case "quibbetnormalblinksprites" or "quibbetnightblinksprites": Shopkeepers.Draw(canvas, true, name[1].Contains("night"), shut); break;
            case "brannocktalks": Shopkeepers.Draw(canvas, false, name.Number(2, 1) switch { 1 => Mood.Smug with { Lid = .1 }, 2 => Mood.Sly, _ => Mood.Happy }); break;
            case "macebowlsprite": DrawMaces(pen, 150, 286); break;
            case "maskblinksprites": DrawMask(pen, shut); break;
            case "batblinksprites": DrawBat(pen, shut); break;
            case "slimeblinkleftsprites": DrawSlime(pen, Hex(0x6FBF5A), shut); break;
            case "slimeblinkrightsprites": DrawSlime(pen, Hex(0xE08AC8), shut); break;
            case "slimeblinktopsprites": DrawSlime(pen, Hex(0x5AB0E0), shut); break;
            case "weaponepicsprite" or "magicepicsprite": DrawBanner(pen, Things.Sparkles, Hex(0x8A4AC0)); break;
            case "magichourglasseventsprite": DrawBanner(pen, Things.Hourglass, Hex(0x2F7F8A)); break;
            default: MissingArt.Painter.Paint(canvas, name); break;
        }
    }

    const double LampX = 640;

    static void DrawArmoury(Pen pen)
    {
        pen.Room(Hex(0xC99A62), Hex(0x8A5632), Hex(0xA8703C), 4);
        pen.RoundWindow(230, 380, Hex(0x9AD0E8));
        pen.Cel(RoundBox(430, 150, 620, 560, 12), Hex(0x7A4A28), 6, 12);
        pen.Cel(RoundBox(456, 176, 568, 508, 8), Hex(0x5E3820), 4, 8);
        for (var row = 0; row < 2; row++)
        {
            double y = 296 + row * 250;
            Action<Pen>[] goods = row == 0 ? [Things.Sword, Things.Axe, Things.Swords, Things.Hammer] : [Things.Shield, Things.Helmet, Things.Armor, Things.Gloves];
            for (var i = 0; i < goods.Length; i++) pen.Thing(goods[i], 526 + i * 142, y, 124, (i * 7 + row * 5) % 11 - 5);
            pen.Cel(RoundBox(440, y + 72, 600, 20, 4), Hex(0xA06A3C), 5, 5);
        }
        for (var i = 0; i < 4; i++) pen.Thing(i % 2 == 0 ? Things.Shield : Things.Halberd, 1290 + i * 250, 340 + i % 2 * 40, i % 2 == 0 ? 200 : 330, i % 2 == 0 ? 0 : 8);
        pen.Thing(Things.Armor, 1420, 690, 240);
        pen.Thing(Things.Helmet, 1910, 700, 200);
        pen.Counter(Hex(0x8A5632), Hex(0xC08A50), Things.Anvil);
        DrawMaces(pen, 1310, 1230);
        foreach (var (x, y, seed) in new[] { (1700, 1190, 3), (1850, 1240, 5), (2110, 1200, 2) }) pen.Barrel(x, y, 2, seed);
        pen.Thing(Things.Anvil, 1980, 1170, 190);
        pen.Torch(1090, 470, 1.9);
        pen.Glow(640, 560, 800, Hex(0xFFC878).Fade(.26));
        pen.Corners(Hex(0x1A0C14));
    }

    static void DrawMagicShop(Pen pen)
    {
        pen.Room(Hex(0x6E5494), Hex(0x5A4272), Hex(0x6A4E6E), 6);
        pen.RoundWindow(230, 380, Hex(0x2A3A7A));
        pen.Cel(RoundBox(430, 150, 620, 560, 12), Hex(0x5E4272), 6, 12);
        pen.Cel(RoundBox(456, 176, 568, 508, 8), Hex(0x3A2850), 4, 8);
        for (var row = 0; row < 3; row++)
        {
            double y = 316 + row * 160;
            for (var i = 0; i < 9; i++)
            {
                double x = 500 + i * 60;
                if ((i + row) % 4 == 3) pen.Thing(row == 1 ? Things.Skull : Things.Book, x, y - 44, 84, i * 5 % 9 - 4);
                else pen.Bottle(x, y, 1.5 + i % 3 * .14, i * 3 + row * 5);
            }
            pen.Cel(RoundBox(440, y, 600, 18, 4), Hex(0x8A6AA8), 5, 5);
        }
        foreach (var (thing, x, y, size, turn) in new (Action<Pen>, double, double, double, double)[]
        {
            (Things.Ring, 1300, 300, 150, 0), (Things.Amulet, 1510, 320, 180, 4), (Things.Wand, 1740, 300, 210, -8), (Things.Scroll, 1970, 330, 190, 5), (Things.Globe, 1400, 650, 230, 0),
            (Things.RuneStone, 1710, 660, 220, 0), (Things.Book, 2010, 680, 210, -6),
        }) pen.Thing(thing, x, y, size, turn);
        pen.Cel(RoundBox(1220, 760, 940, 22, 5), Hex(0x8A6AA8), 5, 6);
        pen.Counter(Hex(0x5E4478), Hex(0x9A7AB8), Things.Star);
        pen.Thing(Things.Cauldron, 1420, 1140, 300);
        pen.Glow(1420, 1040, 320, Hex(0x9AFF8A).Fade(.45));
        pen.Thing(Things.Splinter, 1960, 1170, 260);
        pen.Candle(1130, Counter - 20, 2, 260);
        pen.Cord(10, 5, Hex(0x4A3A62), (LampX, 50), (LampX, 120));
        pen.Cel(Polygon(3, .5, (LampX, 70, 0, 6), (LampX + 50, 130, 0, 6), (LampX, 196, 0, 6), (LampX - 50, 130, 0, 6)), Hex(0xC8A0FF), 5, 10);
        pen.Glow(LampX, 140, 420, Hex(0xC8A0FF).Fade(.5));
        var dice = new Dice(3);
        for (var i = 0; i < 26; i++) pen.Spark(dice.Between(60, 2200), dice.Between(90, 820), dice.Between(5, 13), Hex(0xFFF0C0).Fade(.7));
        pen.Corners(Hex(0x120A28));
    }

    static void DrawMaces(Pen pen, double x, double foot)
    {
        pen.GroundShadow(x + 10, foot, 110, 18, .5);
        foreach (var (lean, top) in new[] { (-52, -232), (6, -250), (62, -222) })
        {
            pen.Cord(17, 9, Hex(0x8A5730), (x + lean * .3, foot - 60), (x + lean, foot + top));
            for (var spike = 0; spike < 8; spike++) pen.At(x + lean, foot + top, spike * 45, 1, 1, () => pen.Cel(Polygon(spike, 0, (-8, -24), (0, -44, 0, 3), (8, -24)), Hex(0xB9C6D6), 4, 2));
            pen.Cel(Blob(x + lean, foot + top, 29, 29, 3, .01), Hex(0x8E9BB0), 5, 7);
        }
        pen.Cel(Smooth(Sharp(x - 96, foot - 118), Sharp(x + 96, foot - 118), (x + 84, foot - 30), (x + 50, foot), (x - 50, foot), (x - 84, foot - 30)), Hex(0xB5764E), 6, 13);
        pen.Cel(Blob(x, foot - 118, 96, 14, 3, .01, 12), Hex(0xC98A60), 5, 4);
    }

    static void Eyes(Pen pen, double x, double y, double apart, double size, double shut, SKColor skin)
    {
        foreach (int side in Sides)
        {
            double middle = x + side * apart;
            pen.Cel(Blob(middle, y, size, size * 1.05, 2, .01), SKColors.White, 4, 2);
            pen.Dot(middle, y + size * .1, size * .42, size * .5, Ink);
            var lid = Blob(middle, y, size, size * 1.05, 2, .01);
            pen.Clip(lid, () => pen.Box(middle - size * 1.2, y - size * 1.3, size * 2.4, size * 2.6 * shut, skin));
            pen.Stroke(lid, 4, Ink);
        }
    }

    /// <summary>A mask that has seen customers come and go.</summary>
    static void DrawMask(Pen pen, double shut)
    {
        var wood = Hex(0xB5764E);
        pen.Cel(Smooth((20, 90), (40, 24), (110, 8), (180, 24), (200, 90), (176, 190), (110, 250), (44, 190)), wood, 6, 14);
        foreach (int side in Sides) pen.Fill(Brush(14, (110 + side * 76, 120), (110 + side * 50, 152), (110 + side * 66, 190)), Brick);
        Eyes(pen, 110, 98, 40, 26, shut, wood.Shade(.4));
        pen.Cel(Polygon(3, 1, (98, 112), (122, 112), (134, 160), (86, 160)), wood.Shade(.3), 4.6, 5);
        pen.Cel(Smooth((66, 190), (110, 180), (154, 190), (110, 218)), Hex(0x4A2418), 4.6, 3);
        for (int i = -1; i <= 1; i++) pen.Fill(Polygon(1, 0, (104 + i * 24, 185), (118 + i * 24, 185), (111 + i * 24, 198)), SKColors.White);
    }

    static void DrawBat(Pen pen, double shut)
    {
        var fur = Hex(0x5A4A72);
        pen.Cord(8, 4, Hex(0x8E9BB0), (150, 0), (150, 46));
        foreach (int side in Sides)
            pen.Cel(Smooth((150 + side * 30, 92), (150 + side * 80, 50), Sharp(150 + side * 142, 62), (150 + side * 124, 100), Sharp(150 + side * 112, 138), (150 + side * 84, 122),
                Sharp(150 + side * 64, 156), (150 + side * 34, 136)), fur.Shade(.4), 5.5, 8);
        pen.Cel(Smooth((106, 118), (112, 70), Sharp(120, 34), (138, 60), (162, 60), Sharp(180, 34), (188, 70), (194, 118), (176, 178), (124, 178)), fur, 5.5, 10);
        Eyes(pen, 150, 104, 19, 15, shut, fur.Shade(.5));
        pen.Stroke(Curve(false, (132, 140), (150, 148), (168, 140)), 4, Ink);
        foreach (int side in Sides) pen.Fill(Polygon(1, 0, (150 + side * 10 - 5, 144), (150 + side * 10 + 5, 144), (150 + side * 10, 157)), SKColors.White);
    }

    static void DrawSlime(Pen pen, SKColor colour, double shut)
    {
        pen.GroundShadow(106, 166, 78, 12);
        pen.Cel(Smooth((14, 150), (26, 92), (60, 38), (104, 24), (150, 42), (180, 96), (188, 150), (150, 168), (50, 168)), colour, 6, 14);
        Eyes(pen, 98, 92, 24, 19, shut, colour.Shade(.5));
        pen.Stroke(Curve(false, (76, 130), (98, 140), (122, 129)), 5, Ink);
        pen.Dot(58, 62, 14, 9, SKColors.White.Fade(.7));
    }

    static void DrawBanner(Pen pen, Action<Pen> emblem, SKColor colour)
    {
        pen.Cel(Polygon(4, 2, (40, 30), (660, 20), (640, 160), (350, 200), (60, 170)), colour, 6, 14);
        pen.Stroke(Curve(false, (64, 48), (350, 44), (636, 40)), 6, Gold);
        pen.Stroke(Curve(false, (80, 152), (350, 180), (622, 144)), 6, Gold);
        for (int i = -1; i <= 1; i++) pen.Thing(emblem, 350 + i * 190, i == 0 ? 114 : 100, i == 0 ? 130 : 96, i * 6);
        foreach (int side in Sides) pen.Thing(Things.Star, 350 + side * 300, 36, 60, side * 10);
    }
}
