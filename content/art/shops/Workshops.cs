using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The forge and the witch's hut, with their mistresses at work.</summary>
[Draws("smith", "witch")]
sealed class Workshops : Painter
{
    public const int BubbleFrames = 12;

    const double Width = Interiors.Width, Floor = Interiors.Floor, ForgeX = 1640;

    public override IEnumerable<string> Examples =>
        ["smith/background", "smith/fireunderlay", "witch/kettlebackground", "witch/enchantmentbackground", "witch/juicerbackground", "witch/glowoverlay", "witch/bubbles/1", "witch/bubbles/5"];

    public override SKSizeI Size(ArtName name) => name[1] == "bubbles" ? new(460, 360) : Interiors.Size;

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var pen = new Pen(canvas);
        switch (name.Word, name[1])
        {
            case ("smith", "fireunderlay"): DrawFire(pen); break;
            case ("smith", _): DrawForge(pen); break;
            case ("witch", "bubbles"): DrawBubbles(pen, (name.Number(2, 1) - 1) / (double)BubbleFrames); break;
            case ("witch", "glowoverlay"): pen.Glow(620, 760, 700, Hex(0xC8FF8A).Fade(.6)); break;
            default: DrawHut(pen, name[1]); break;
        }
    }

    static Shape Hearth => Polygon(6, 1, (ForgeX - 220, Floor - 70), (ForgeX - 220, 600, -20), (ForgeX, 440, -20, 60), (ForgeX + 220, 600), (ForgeX + 220, Floor - 70));

    static void DrawForge(Pen pen)
    {
        pen.Room(Hex(0x9A7A6A), Hex(0x6E5044), Hex(0x8A7468), 8);
        pen.Stones(new Surface((u, v) => new Knot(u * Width, Floor - 240 - v * 660), 5), Hex(0x8A7A78), 9, 22, .45);
        pen.RoundWindow(230, 380, Hex(0x9AD0E8));
        for (var i = 0; i < 6; i++)
        {
            Action<Pen>[] tools = [Things.Hammer, Things.Sword, Things.Gear, Things.Axe, Things.Nut, Things.Shield];
            pen.Thing(tools[i], 560 + i % 3 * 210, 250 + i / 3 * 200, 150, i * 7 % 13 - 6);
        }
        pen.Cel(Polygon(3, 3, (ForgeX - 260, 330), (ForgeX - 150, -10), (ForgeX + 150, -10), (ForgeX + 260, 330)), Hex(0x7A6E72), 7, 16);
        var chimney = Polygon(4, 2, (ForgeX - 330, Floor + 30), (ForgeX - 330, 430, -10), (ForgeX - 260, 330), (ForgeX + 260, 330), (ForgeX + 330, 430, -10), (ForgeX + 330, Floor + 30));
        pen.Cel(chimney, Hex(0x8E8284), 7, 20);
        pen.Clip(chimney, () => pen.Stones(new Surface((u, v) => new Knot(ForgeX - 330 + u * 660, Floor + 30 - v * 700), 7), Hex(0x8A7C7E), 9, 8, all: true));
        pen.Clip(Hearth, () => pen.Canvas.Clear());
        pen.Stroke(Hearth, 12, Ink);
        pen.Cel(Polygon(5, 1, (ForgeX - 370, Floor - 90), (ForgeX + 370, Floor - 90), (ForgeX + 380, Floor - 40), (ForgeX - 380, Floor - 40)), Hex(0xA89C9A), 7, 10);
        pen.GroundShadow(ForgeX, Floor + 40, 420, 40, .5);
        pen.GroundShadow(640, 1240, 420, 40, .6);
        pen.Figure(Make(figure => new Smith(figure)), 640, 1190, 1.36);
        pen.Cel(Polygon(3, 2, (330, 1290), (370, 1100), (560, 1100), (600, 1290)), Hex(0x8A5730), 7, 14);
        pen.Thing(Things.Anvil, 466, 1010, 330);
        foreach (var (x, y, size) in new[] { (2080, 1180, 2.2), (2190, 1230, 2.2) }) pen.Barrel(x, y, size, x);
        pen.Thing(Things.Ingots, 1980, 1230, 190);
        pen.Thing(Things.StoneBlocks, 1250, 1220, 200);
        pen.Glow(ForgeX, 740, 900, Hex(0xFF8A33).Fade(.4));
        pen.Corners(Hex(0x1A0C14));
    }

    /// <summary>Seen through the hearth's opening.</summary>
    static void DrawFire(Pen pen)
    {
        pen.Fill(Hearth.Moved(0, 0), Hex(0x3A1410));
        pen.GradientDown(RoundBox(ForgeX - 240, 420, 480, 500, 0), Hex(0x3A1410), Hex(0x7A2414), Hex(0xD8501E));
        for (var i = 0; i < 13; i++) pen.Flame(ForgeX - 210 + i * 35, 890 - i % 3 * 12, 3 + 1.6 * Math.Sin(i * .52) + i % 2 * .5);
        for (var i = 0; i < 16; i++) pen.Cel(Blob(ForgeX - 214 + i * 28, 888 + i % 2 * 8, 22, 15, i, .1), Hex(0x4A3A40), 5, 4);
        pen.Glow(ForgeX, 800, 330, Hex(0xFFC04A).Fade(.7));
    }

    static void DrawHut(Pen pen, string what)
    {
        var (wall, glow, held) = what switch
        {
            "enchantmentbackground" => (Hex(0x5A4A8A), Hex(0xC08AFF), 0xB06AF0u),
            "juicerbackground" => (Hex(0x8A6A4A), Hex(0xFFC86A), 0xF0702Eu),
            _ => (Hex(0x5E7A54), Hex(0x9AFF6A), 0x8AD03Au),
        };
        pen.Room(wall, wall.Shade(.8), wall.Mix(Hex(0x7A5A44), .6), 7);
        pen.RoundWindow(230, 380, Hex(0x2A3A7A));
        for (var shelf = 0; shelf < 2; shelf++)
        {
            double y = 300 + shelf * 190;
            for (var i = 0; i < 14; i++)
            {
                if (i % 5 == 3) pen.Thing(i % 2 == 0 ? Things.Skull : Things.Mushroom, 1270 + i * 64, y - 46, 90);
                else pen.Bottle(1270 + i * 64, y, 1.6, i * 3 + shelf);
            }
            pen.Cel(RoundBox(1200, y, 970, 22, 5), Hex(0x8A5730), 6, 6);
        }
        for (var i = 0; i < 7; i++)
        {
            double x = 480 + i * 92;
            pen.Cord(6, 3, Hex(0x8A7A4A), (x, 60), (x, 130 + i % 2 * 30));
            for (var leaf = 0; leaf < 5; leaf++)
                pen.Cel(Smooth((x, 130 + i % 2 * 30), (x - 34 + leaf * 17 - 9, 180 + i % 2 * 30), (x - 40 + leaf * 20, 226 + i % 2 * 30), (x - 34 + leaf * 17 + 9, 180 + i % 2 * 30)),
                    i % 3 == 0 ? Hex(0xC8803A) : Hex(0x6A9A3A), 4, 4);
        }
        pen.GroundShadow(620, 1230, 360, 40, .6);
        pen.Figure(Make(figure => new Witch(figure, held)), 620, 1200, 1.26);
        switch (what)
        {
            case "enchantmentbackground": DrawCircle(pen, glow); break;
            case "juicerbackground": DrawJuicer(pen); break;
            default: DrawKettle(pen); break;
        }
        pen.Glow(1560, 940, 620, glow.Fade(.36));
        pen.Candle(1130, 1180, 2.6, 300);
        pen.Corners(Hex(0x100A1C));
    }

    static void DrawKettle(Pen pen)
    {
        pen.GroundShadow(1570, 1240, 380, 50, .6);
        for (int i = -3; i <= 3; i++) pen.Flame(1560 + i * 70, 1230, 2.6 - Math.Abs(i) * .3);
        foreach (int side in Sides) pen.Cel(Strip(40, 30, (1560 + side * 240, 1130), (1560 + side * 290, 1250)), Hex(0x4A4458), 6, 6);
        pen.Cel(Smooth(Sharp(1240, 860), Sharp(1880, 860), (1900, 1000), (1790, 1150), (1560, 1200), (1330, 1150), (1220, 1000)), Hex(0x5A5468), 8, 34);
        pen.Cel(Blob(1560, 860, 350, 74, 3, .006, 18), Hex(0x7A7488), 7, 10);
        var brew = Blob(1560, 862, 306, 54, 3, .006, 18);
        pen.Ink(brew, 5);
        pen.GradientDown(brew, Hex(0x5AA02E), Hex(0xB8F04A));
        pen.Cel(Strip(26, 22, (1740, 870), (1800, 700), (1850, 560)), Hex(0x8A5730), 6, 6);
    }

    static void DrawCircle(Pen pen, SKColor glow)
    {
        pen.Stroke(Blob(1570, 1110, 420, 118, 3, .004, 20), 14, glow.Light(1));
        pen.Stroke(Blob(1570, 1110, 340, 92, 3, .004, 20), 7, glow.Light(1));
        pen.At(1570, 1110, 0, 1, .28,
            () => pen.Stroke(Polygon(1, 0, [.. Enumerable.Range(0, 5).Select(i => (Corner)(Math.Sin(i * 4 * Math.PI / 5) * 330, -Math.Cos(i * 4 * Math.PI / 5) * 330, 0, 0))]), 16, glow.Light(1.6)));
        for (var i = 0; i < 5; i++) pen.Candle(1570 + Math.Sin(i * Math.Tau / 5) * 400, 1130 - Math.Cos(i * Math.Tau / 5) * 112, 1.8, 160);
        pen.Cel(Polygon(3, 1, (1480, 1100), (1500, 960), (1640, 960), (1660, 1100)), Hex(0x8A7AA8), 7, 12);
        pen.Thing(Things.Book, 1570, 880, 240, -4);
        pen.Glow(1570, 860, 320, glow.Fade(.6));
    }

    static void DrawJuicer(Pen pen)
    {
        pen.GroundShadow(1570, 1240, 380, 46, .6);
        foreach (int side in Sides)
            pen.Cel(Polygon(side + 4, 1, (1560 + side * 280 - 34, 1240), (1560 + side * 280 - 30, 560), (1560 + side * 280 + 30, 560), (1560 + side * 280 + 34, 1240)), Hex(0x8A5730), 7, 12);
        pen.Cel(RoundBox(1230, 540, 660, 76, 12), Hex(0xA8703E), 7, 12);
        pen.Cel(RoundBox(1528, 430, 64, 330, 10), Hex(0xA9B6C8), 6, 10);
        for (var i = 0; i < 7; i++) pen.Stroke(Curve(false, (1530, 470 + i * 40), (1590, 452 + i * 40)), 7, Ink.Fade(.6));
        pen.Cel(RoundBox(1380, 420, 360, 44, 20), Hex(0xC98B4B), 6, 8);
        pen.Cel(RoundBox(1370, 750, 380, 56, 10), Hex(0xA8703E), 6, 9);
        pen.Cel(Polygon(4, 1, (1350, 830), (1770, 830), (1740, 1110), (1380, 1110)), Hex(0xB97F48), 8, 20);
        foreach (int y in (ReadOnlySpan<int>)[880, 1040]) pen.Cel(RoundBox(1350 + (y - 880) / 8, y, 420 - (y - 880) / 4, 26, 5), Hex(0x9AA8BC), 5, 5);
        Action<Pen>[] fruits = [Things.Apple, Things.Lemon, Things.Plum, Things.Strawberry, Things.Blackberry];
        for (var i = 0; i < 5; i++) pen.Thing(fruits[i], 1410 + i * 78, 812 - i % 2 * 16, 92);
        pen.Cel(RoundBox(1536, 1090, 48, 60, 8), Hex(0xC0A040), 5, 6);
        pen.Thing(Things.Mug, 1566, 1200, 110);
        pen.Thing(Things.FruitBasket, 2030, 1180, 270);
    }

    /// <summary>Bubbles that rise and burst; the last frame leads into the first.</summary>
    static void DrawBubbles(Pen pen, double phase)
    {
        for (var i = 0; i < 16; i++)
        {
            double age = (phase + Dice.At(i, 1)) % 1, x = 46 + Dice.At(i, 2) * 368 + Math.Sin(age * 7 + i) * 8, y = 330 - age * (140 + Dice.At(i, 3) * 150), size = 9 + Dice.At(i, 4) * 22;
            if (age > .92)
            {
                for (var drop = 0; drop < 5; drop++) pen.Dot(x + Math.Cos(drop * 1.26) * size * 1.2, y + Math.Sin(drop * 1.26) * size * 1.2, 4, 4, Hex(0xC8F06A));
                continue;
            }
            size *= Math.Min(1, age * 5 + .3);
            pen.Cel(Blob(x, y, size, size, i, .01), Hex(0x9AE04A).Fade(.85), 4, 5);
            pen.Dot(x - size * .35, y - size * .38, size * .22, size * .16, SKColors.White.Fade(.9));
        }
    }

    static Figure Make(Func<Figure, Somebody> create)
    {
        var figure = new Figure(new Dice("mistress"));
        create(figure).Draw();
        return figure;
    }
}
