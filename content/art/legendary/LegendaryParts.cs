namespace KestroGames.Content;

/// <summary>Frames, cards and signs of the legendary dungeon's own screens: "legendary/frame".</summary>
[Draws("legendary")]
sealed class LegendaryParts : Painter
{
    static readonly Dictionary<string, (int Width, int Height)> Sizes = new()
    {
        ["gemoffatedisplay"] = (900, 220), ["gemoffatedisplayultimate"] = (900, 220), ["gemoffatedisplayportrait"] = (900, 220),
        ["gemoffatedisplayportraitultimate"] = (900, 220), ["gemoffatedisplaysocketsonly"] = (900, 220),
        ["standardmodebg"] = (1242, 1105), ["ultimatemodebg"] = (1242, 1113), ["inactivemodetab"] = (640, 222), ["inactiveultimatemodetab"] = (628, 220),
        ["banner"] = (680, 289), ["bannerultimate"] = (680, 295), ["bannerdecoration"] = (680, 289), ["bannerdecorationultimate"] = (680, 295),
        ["frame"] = (620, 900), ["back"] = (560, 840), ["lockedbackground"] = (560, 840), ["victorybackground"] = (560, 840), ["rewardbackground"] = (360, 360),
        ["chain"] = (90, 420), ["barframe"] = (460, 70), ["areainfo"] = (460, 130), ["cornerpiece"] = (120, 120), ["gemoffateplate"] = (620, 170),
        ["gemoffateplatechain"] = (60, 200),
    };

    public override IEnumerable<string> Examples => Sizes.Keys.Concat(["skull", "victoryskull", "shopicon", "iconsback", "secondfloordebuff", "glowback", "confetti1",
        "gemoffateselectionmarker", "tutorialarrow"]).Select(part => $"legendary/{part}");

    public override SKSizeI Size(ArtName name) => Sizes.TryGetValue(name[1], out var size) ? new(size.Width, size.Height) : new(200, 200);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        string part = name[1];
        var size = Size(name);
        var pen = new Pen(canvas, new Dice(part));
        bool isUltimate = part.Contains("ultimate");
        var colour = Tone.Hex(isUltimate ? 0x7A3A9Au : 0x3A6A8Au);
        if (part.Contains("glow") || part.StartsWith("confetti")) PaintLight(pen, size, part);
        else if (part is "skull" or "victoryskull" or "shopicon" or "tutorialarrow" or "gemoffateselectionmarker" || part.EndsWith("floordebuff"))
            pen.Icon(part switch
            {
                "skull" => Things.Skull,
                "victoryskull" => Things.HornedSkull,
                "shopicon" => Things.Stall,
                "tutorialarrow" or "gemoffateselectionmarker" => Things.ArrowDown,
                _ => Things.Mask
            }, 100, 100, 180);
        else if (part.EndsWith("chain")) PaintChain(pen, size);
        else if (part == "frame") PaintFrame(pen, size);
        else PaintBoard(pen, size, part, colour);
    }

    static void PaintLight(Pen pen, SKSizeI size, string part)
    {
        if (!part.StartsWith("confetti"))
        {
            pen.Glow(size.Width / 2.0, size.Height / 2.0, size.Width / 2.0, Tone.Hex(0xFFE8A0).Fade(.9));
            return;
        }
        uint[] colours = [0xE8455A, 0xF0C042, 0x4A90E0, 0x5AC060, 0xC060E0];
        for (var i = 0; i < 16; i++)
            pen.At(pen.Dice.Between(20, size.Width - 20), pen.Dice.Between(20, size.Height - 20), pen.Dice.Between(0, 180), 1, 1,
                () => pen.Cel(Forms.RoundBox(-9, -5, 18, 10, 2), Tone.Hex(colours[i % colours.Length]), 2));
    }

    static void PaintChain(Pen pen, SKSizeI size)
    {
        var iron = Tone.Hex(0x9AA4B4);
        double link = size.Width * .9;
        for (double y = link * .5; y < size.Height; y += link * .78) pen.Cel(Forms.Oval(size.Width / 2.0, y, link * .34, link * .5) - Forms.Oval(size.Width / 2.0, y,
            link * .16, link * .3), iron, 5);
    }

    static void PaintFrame(Pen pen, SKSizeI size)
    {
        pen.Cel(Forms.RoundBox(8, 8, size.Width - 16, size.Height - 16, 34) - Forms.RoundBox(42, 42, size.Width - 84, size.Height - 84, 20), Tone.Hex(0x8A94A4), 8);
        foreach (double x in (double[])[30, size.Width - 30])
            foreach (double y in (double[])[30, size.Height - 30]) pen.Cel(Forms.Oval(x, y, 24, 24), Tone.Hex(0xF0C042), 6);
    }

    static void PaintBoard(Pen pen, SKSizeI size, string part, SKColor colour)
    {
        var ground = part switch { "lockedbackground" => Tone.Hex(0x3A3448), "victorybackground" => Tone.Hex(0x4F9A5A), "back" => Tone.Hex(0x5A4A5E), _ => colour };
        var board = Forms.RoundBox(8, 8, size.Width - 16, size.Height - 16, Math.Min(34, size.Height / 5.0));
        pen.GradientDown(board, ground.Lighter(.25), ground, ground.Darker(.3));
        pen.Stroke(board, 8, Tone.Ink);
        pen.Stroke(Forms.RoundBox(20, 20, size.Width - 40, size.Height - 40, Math.Min(26, size.Height / 6.0)), 4, Tone.Hex(0xF0C042).Fade(.8));
        if (part.StartsWith("gemoffatedisplay")) for (var socket = 0; socket < 4; socket++) pen.Cel(Forms.Oval(130 + socket * 213, size.Height / 2.0, 78, 78),
            Tone.Hex(0x2A2030), 6);
        if (part.EndsWith("modebg")) pen.Icon(part.StartsWith("ultimate") ? Things.HornedSkull : Things.Portal, size.Width / 2.0, size.Height * .42, 560);
    }
}
