/*
 * Paints the guild's hall, its furnishings and its signs, choosing by the parts of the name. Size
 * and Paint each switch on the same second part, and the coordinates in Paint are fixed numbers
 * made for the canvas that Size gives, so a new or resized picture needs both changed. Names with
 * no case of their own fall through to a table of signs, and from there to the guild's own sign.
 * Larger pieces have a Draw method, which paints from back to front.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The guild's hall and what hangs and stands in it ("guildhall/…"), with the four signs of its strength ("guildstat/…").</summary>
[Draws("guildhall", "guildstat")]
sealed class GuildHall : Painter
{
    public const int CatapultLoads = 3;

    const double Width = 1280, Height = 1328, Floor = 940;

    /// <summary>
    /// Serves both families of names: "guildstat/…" looks here first of all, "guildhall/…" only
    /// when the switch in Paint has no case for the name.
    /// </summary>
    static readonly Dictionary<string, Action<Pen>> Signs = new()
    {
        ["hallofknights"] = Things.Helmet, ["instructor"] = Things.Book, ["raidlevel"] = Things.HornedSkull, ["treasure"] = Things.Chest, ["raid"] = Things.HornedSkull,
        ["guildfight"] = Things.Swords, ["guilddefense"] = Things.Shield,
        ["portallocked"] = Things.Lock, ["portalfinished"] = Things.Portal, ["guildcatapult"] = Things.Mushroom,
    };

    public override IEnumerable<string> Examples =>
    [
        .. new[] { "background", "banner", "hotd", "members", "fight", "upgradesback", "upgradesfront", "weapons", "statsbackground", "guildcatapult", "catapultload/1", "catapultload/2",
            "catapultload/3", "raid", "guildfight", "guilddefense", "portallocked", "portalfinished", "treasure", "instructor", "searchbanner", "overlay" }.Select(part => $"guildhall/{part}"),
        "guildstat/hallofknights", "guildstat/raidlevel",
    ];

    /// <summary>
    /// The last arm, 220 square, holds the single signs and the catapult's loads, which Paint
    /// therefore centres on 110.
    /// </summary>
    public override SKSizeI Size(ArtName name) => name.Word == "guildstat" ? new(128, 128) : name[1] switch
    {
        "background" => new((int)Width, (int)Height),
        "banner" => new(423, 722),
        "hotd" or "members" or "fight" => new(360, 420),
        "upgradesback" or "upgradesfront" => new(420, 380),
        "weapons" => new(380, 420),
        "statsbackground" => new(640, 420),
        "searchbanner" => new(420, 420),
        "overlay" => new((int)Width, (int)Height),
        "guildcatapult" => new(420, 380),
        _ => new(220, 220),
    };

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var pen = new Pen(canvas);
        if (name.Word == "guildstat")
        {
            pen.Thing(Signs.GetValueOrDefault(name[1], Things.Guild), 64, 62, 116);
            return;
        }
        switch (name[1])
        {
            case "background": DrawHall(pen); break;
            case "banner": DrawBanner(pen); break;
            case "hotd": DrawPicture(pen, Things.Crown, Hex(0x6A4A9A)); break;
            case "members": DrawPicture(pen, Things.People, Hex(0x3F7F8A)); break;
            case "fight": DrawPicture(pen, Things.Swords, Hex(0xA8402E)); break;
            case "upgradesback":
                pen.Glow(210, 190, 190, Hex(0xFFD87A).Fade(.7));
                pen.Thing(Things.Chest, 210, 200, 320);
                break;
            case "upgradesfront":
                pen.Thing(Things.Book, 90, 290, 150, -8);
                pen.Thing(Things.CoinPile, 320, 310, 150);
                break;
            case "weapons": DrawRack(pen); break;
            case "statsbackground":
                pen.Cel(Polygon(3, 3, (12, 16, 0, 22), (626, 10, 0, 22), (630, 404, 0, 22), (8, 410, 0, 22)), Hex(0x9A6A3C), 8, 16);
                pen.Cel(Polygon(4, 1, (40, 44, 0, 14), (598, 39, 0, 14), (602, 376, 0, 14), (37, 381, 0, 14)), Hex(0xF0E1BB), 5, 8);
                break;
            case "guildcatapult": DrawCatapult(pen); break;
            case "catapultload":
                // Centres the row of mushrooms on 110, whatever their number: three stand at 48,
                // 110 and 172, two at 79 and 141. Dividing by 2.0 keeps the half step for even
                // numbers. The second one is raised by 16, and the turns run -8°, 0°, 8°.
                for (var i = 0; i < name.Number(2, 1); i++) pen.Thing(Things.Mushroom, 110 + (i - (name.Number(2, 1) - 1) / 2.0) * 62, 120 - i % 2 * 16, 124, i * 8 - 8);
                break;
            case "searchbanner":
                pen.Glow(210, 210, 200, Hex(0xFFE9A0).Fade(.6));
                pen.Thing(Things.Magnifier, 210, 210, 320);
                pen.Thing(Things.Guild, 186, 186, 140);
                break;
            case "overlay":
                // The same places and scale as the torches in DrawHall, on a canvas of the same
                // size, so that the overlay meets the background; move both together.
                foreach (int side in Sides) pen.Torch(Width / 2 + side * 560, 560, 2.2);
                break;
            default: pen.Thing(Signs.GetValueOrDefault(name[1], Things.Guild), 110, 108, 200); break;
        }
    }

    static void DrawHall(Pen pen)
    {
        pen.Canvas.Save();
        // Translate comes before Scale and so counts in canvas units; the hall's width must be
        // shrunk by the same .923 to bring its centre to Width / 2. Restore then lets table,
        // candles and torches use plain canvas units.
        pen.Canvas.Translate((float)(Width / 2 - Halls.Size.Width / 2.0 * .923), 0);
        pen.Canvas.Scale(.923f);
        pen.Hall(new(Hex(0x8A7A70), Hex(0x8A6244), Hex(0xFFCB7A)) { HasColumns = false }, 12);
        pen.Canvas.Restore();
        // The table is built of a top, a front board and legs. Each part starts a few units above
        // the end of the one before (1126 under 1130, 1174 under 1176), so that no gap opens
        // between them.
        pen.Cel(Polygon(5, 2, (120, 1030), (1160, 1030), (1230, 1130), (50, 1130)), Hex(0xB07A48), 8, 16);
        pen.Cel(RoundBox(50, 1126, 1180, 50, 8), Hex(0x8A5632), 7, 10);
        foreach (int x in (ReadOnlySpan<int>)[110, 1100]) pen.Cel(Polygon(x, 1, (x, 1174), (x + 70, 1174), (x + 62, 1320), (x + 8, 1320)), Hex(0x7B4A28), 7, 10);
        foreach (int x in (ReadOnlySpan<int>)[240, 1040]) pen.Thing(Things.Mug, x, 1040, 110);
        foreach (int side in Sides)
        {
            pen.Candle(Width / 2 + side * 200, 1086, 2, 260);
            pen.Torch(Width / 2 + side * 560, 560, 2.2);
        }
        pen.Thing(Things.Map, Width / 2, 1076, 150);
    }

    static void DrawBanner(Pen pen)
    {
        pen.Cord(22, 12, DarkGold, (20, 26), (403, 26));
        var cloth = Polygon(4, 2, (40, 30), (383, 30), (383, 610), (211, 706), (40, 610));
        pen.Cel(cloth, Hex(0x2F7F79), 8, 18);
        // Stripes and folds are drawn longer than the cloth; the clip cuts them to its hem and its
        // pointed end.
        pen.Clip(cloth, () =>
        {
            foreach (int side in Sides) pen.Box(211 + side * 148 - 9, 20, 18, 700, Gold);
            for (var i = 0; i < 4; i++) pen.Fill(Brush(26, (90 + i * 84, 40), (84 + i * 84, 340), (94 + i * 84, 680)), Hex(0x143C3A).Fade(.22));
        });
        foreach (int side in Sides) pen.Cel(Blob(211 + side * 194, 26, 17, 17), Gold, 5, 5);
    }

    static void DrawPicture(Pen pen, Action<Pen> sign, SKColor back)
    {
        // The cord comes first, so that the frame covers its two ends at 60.
        pen.Cord(9, 4, Hex(0x8A7A5A), (90, 60), (180, 8), (270, 60));
        pen.Cel(Polygon(3, 2, (20, 56, 0, 12), (340, 54, 0, 12), (342, 404, 0, 12), (18, 406, 0, 12)), Gold, 8, 15);
        var picture = Polygon(4, 1, (54, 90, 0, 6), (306, 88, 0, 6), (308, 370, 0, 6), (52, 372, 0, 6));
        pen.Ink(picture, 5);
        pen.GradientDown(picture, back.Light(.8), back, back.Shade(.8));
        pen.Glow(180, 230, 140, Hex(0xFFF0C8).Fade(.5), 1, SKBlendMode.SrcOver);
        pen.Thing(sign, 180, 230, 210);
    }

    static void DrawRack(Pen pen)
    {
        // The weapons come before the crossbar and the posts, which makes them stand behind the
        // rack.
        foreach (var (thing, x, turn) in new (Action<Pen>, double, double)[] { (Things.Sword, 110, -38), (Things.Axe, 200, -8), (Things.Halberd, 290, -12) }) pen.Thing(thing, x, 190, 240, turn);
        pen.Cel(Polygon(3, 1, (20, 256), (360, 252), (360, 290), (20, 294)), Wood, 7, 8);
        foreach (int side in Sides) pen.Cel(Polygon(side + 3, 1, (190 + side * 150 - 18, 410), (190 + side * 150 - 16, 220), (190 + side * 150 + 16, 220), (190 + side * 150 + 18, 410)), Wood, 7, 9);
    }

    static void DrawCatapult(Pen pen)
    {
        pen.GroundShadow(216, 352, 190, 20);
        // The order gives the depth: throwing arm, base beam, then for each side a strut and over
        // it the wheel with its hub. The struts start 140 apart and meet at 216, 150, where they
        // carry the arm.
        pen.Cel(Strip(34, 26, (330, 300), (200, 170), (92, 62)), Hex(0xA86A3A), 7, 9);
        pen.Cel(Polygon(3, 1, (60, 270), (380, 262), (384, 310), (56, 316)), Hex(0x8A5632), 7, 11);
        foreach (int side in Sides)
        {
            pen.Cel(Strip(28, 24, (216 + side * 70, 290), (216, 150)), Hex(0x9A6236), 7, 8);
            pen.Cel(Blob(216 + side * 120, 316, 44, 44, 3, .01, 14), Hex(0xB97F48), 7, 11);
            pen.Cel(Blob(216 + side * 120, 316, 13, 13), Gold, 5, 4);
        }
        // The bowl is centred on 92, the upper end of the arm, and hides it; the mushroom comes
        // last, to lie on top of the bowl.
        pen.Cel(Smooth(Sharp(34, 60), (92, 96), Sharp(150, 60), (120, 110), (64, 110)), Hex(0x7A4A28), 6, 9);
        pen.Thing(Things.Mushroom, 92, 34, 96);
    }
}
