using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// Small things of features that run by themselves: the arena manager ("manager/shopitem/3"), advice in the fortress ("manager/smiley/2") and the mounts' party hats ("manager/hat/1").
/// </summary>
[Draws("manager")]
sealed class Managers : Painter
{
    public const int Smileys = 5, Hats = 4;

    /// <summary>What an arena needs, from the cheapest to the most dangerous.</summary>
    static readonly Action<Pen>[] Investments =
    [
        Things.Wooden, Things.Beer, Things.Stall, Things.BrokenChain, Things.Mug, Things.HornedSkull, Things.Crown, Things.FruitBasket, Things.OneEyed, Things.Toilet
    ];

    public static int ShopItems => Investments.Length;

    public override IEnumerable<string> Examples =>
    [
        .. Enumerable.Range(1, Investments.Length).Select(number => $"manager/shopitem/{number}"), .. Enumerable.Range(1, Smileys).Select(number => $"manager/smiley/{number}"),
        .. Enumerable.Range(1, Hats).Select(number => $"manager/hat/{number}"),
        .. new[] { "merchantitembackground", "merchantitembackgroundhover", "packageglow", "pricetag", "merchantportrait", "merchant", "merchantclosed", "merchantsoldoutbackground",
            "merchanttimerbackground", "toprune", "bannerbackgroundglow", "banneropened", "movingbannerbottom", "bottomrunesbackground" }.Select(part => $"manager/{part}"),
    ];

    public override SKSizeI Size(ArtName name) => name[1] switch
    {
        "shopitem" => new(200, 200),
        "smiley" => new(128, 128),
        "hat" => new(150, 190),
        "merchantitembackground" or "merchantitembackgroundhover" => new(300, 340),
        "merchant" or "merchantclosed" or "merchantportrait" => new(620, 720),
        "merchantsoldoutbackground" or "bottomrunesbackground" => new(900, 300),
        "merchanttimerbackground" or "pricetag" => new(300, 90),
        "banneropened" => new(760, 900),
        "movingbannerbottom" => new(820, 96),
        _ => new(420, 420),
    };

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var pen = new Pen(canvas);
        var size = Size(name);
        double middleX = size.Width / 2.0, middleY = size.Height / 2.0;
        switch (name[1])
        {
            case "shopitem": pen.Thing(Investments[Math.Clamp(name.Number(2, 1), 1, Investments.Length) - 1], middleX, middleY, 176); break;
            case "smiley": DrawSmiley(pen, (name.Number(2, 1) - 1) / (Smileys - 1.0)); break;
            case "hat": DrawHat(pen, name.Number(2, 1)); break;
            case "merchantitembackground" or "merchantitembackgroundhover": Board(pen, size, name[1].EndsWith("hover", StringComparison.Ordinal) ? Hex(0xB98550) : Hex(0x9A6A3C)); break;
            case "merchantsoldoutbackground" or "merchanttimerbackground" or "pricetag" or "bottomrunesbackground": Board(pen, size, Hex(0x8A5632)); break;
            case "merchant" or "merchantportrait" or "merchantclosed":
                var merchant = new Figure(new Dice("comic"));
                QuestGivers.Create(merchant, "tourist", name[1] == "merchantclosed" ? Mood.Sleepy with { Lid = 1 } : Mood.Happy).Draw();
                pen.Figure(merchant, middleX, 820, 1.16);
                break;
            case "banneropened":
                pen.Cel(Polygon(3, 2, (20, 0), (740, 0), (736, 890), (24, 894)), Hex(0xF0E1BB), 8, 18);
                foreach (int side in Sides) pen.Box(middleX + side * 330 - 8, 0, 16, 890, Gold);
                break;
            case "movingbannerbottom":
                pen.Cord(64, 46, Hex(0xD8C08A), (40, 48), (780, 48));
                foreach (int side in Sides) pen.Cel(Blob(middleX + side * 370, 48, 32, 36, 3, .01), Gold, 6, 8);
                break;
            case "toprune": pen.Thing(Things.RuneStone, middleX, middleY, 380); break;
            default: pen.Glow(middleX, middleY, 205, Hex(0xFFE27A).Fade(.8)); break;
        }
    }

    static void Board(Pen pen, SKSizeI size, SKColor wood)
    {
        pen.Cel(Polygon(size.Width, 2, (8, 10, 0, 16), (size.Width - 8, 8, 0, 16), (size.Width - 6, size.Height - 10, 0, 16), (6, size.Height - 8, 0, 16)), wood, 7, 11);
        pen.Cel(RoundBox(24, 24, size.Width - 48, size.Height - 48, 10), Hex(0x4A2E1E), 4, 6);
    }

    /// <param name="joy">From "rather not" at 0 to "why are you still here" at 1.</param>
    static void DrawSmiley(Pen pen, double joy)
    {
        pen.Cel(Blob(64, 64, 54, 54, 2, .006, 16), Hex(0xD8402E).Mix(Hex(0xF0C842), Math.Min(1, joy * 2)).Mix(Hex(0x7AC04A), Math.Max(0, joy * 2 - 1)), 6, 10);
        foreach (int side in Sides)
        {
            pen.Dot(64 + side * 19, 52, 7, 10, Ink);
            pen.Stroke(Curve(false, (64 + side * 30, 34 - joy * 6), (64 + side * 12, 34 + (1 - joy) * 8)), 6, Ink);
        }
        double bend = (joy - .5) * 34;
        pen.Stroke(Curve(false, (40, 86 - bend * .5), (64, 86 + bend * .5), (88, 86 - bend * .5)), 7, Ink);
    }

    static void DrawHat(Pen pen, int number)
    {
        SKColor[] colours = [Hex(0xD8402E), Hex(0x3F8FB0), Hex(0x8A5AC0), Hex(0x4E9A4A)];
        var cone = Polygon(number, 1, (24, 172, 12, 6), (75, 30, 0, 8), (126, 172, 0, 6));
        pen.Cel(cone, colours[(number - 1) % colours.Length], 7, 11);
        pen.Clip(cone, () =>
        {
            for (var i = 0; i < 9; i++) pen.Dot(40 + i % 3 * 34, 76 + i / 3 * 42, 9, 9, i % 2 == 0 ? Gold : Hex(0xFFF6DC));
        });
        pen.Cel(Puff(75, 26, 22, 20, 3, 9, .7), Hex(0xFFF6DC), 5, 4);
    }
}
