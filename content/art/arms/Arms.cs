namespace KestroGames.Content;

/// <summary>
/// The parts of a guild's coat of arms, all on one canvas, to be laid over each other: "arms/shield/4". Emblems and colour masks carry their
/// shading in single colour channels, which the game tints.
/// </summary>
[Draws("arms")]
sealed class Arms : Painter
{
    public const int Helms = 21, Supporters = 34, Shields = 23, Banners = 12, Helmets = 24, Orders = 16, EmblemSigns = 68;

    const int Width = 640, Height = 780;

    /// <summary>The whole canvas; the shield's middle is its origin.</summary>
    static readonly SKRect Frame = new(-Width / 2f, -380, Width / 2f, Height - 380);

    public override IEnumerable<string> Examples =>
        new[] { ("helm", Helms), ("supporter", Supporters), ("shield", Shields), ("mask", Shields), ("banner", Banners), ("helmet", Helmets), ("order", Orders),
            ("emblem", EmblemSigns) }
            .SelectMany(part => Enumerable.Range(1, Math.Min(part.Item2, 12)).Select(number => $"arms/{part.Item1}/{number}"));

    public override SKSizeI Size(ArtName name) => new(Width, Height);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        int number = name.Number(2, 1);
        canvas.Translate(-Frame.Left, -Frame.Top);
        if (name[1] == "supporter")
        {
            PaintSupporters(canvas, number);
            return;
        }
        var figure = new Figure(new Dice(name.Full) { Number = number }) { InkWidth = 6, ContourWidth = 8, Frame = Frame };
        var parts = new ArmsParts(figure);
        switch (name[1])
        {
            case "shield": parts.Shield(number); break;
            case "mask": parts.Mask(number); break;
            case "banner": parts.Banner(number); break;
            case "helm": parts.Helm(number); break;
            case "helmet": parts.Helmet(); break;
            case "order": parts.Order(number); break;
            default: parts.Emblem(number); break;
        }
        if (name[1] == "emblem") DrawAsMask(canvas, figure);
        else figure.Draw(canvas);
    }

    /// <summary>Two of a kind, looking at the shield between them.</summary>
    static void PaintSupporters(SKCanvas canvas, int number)
    {
        string[] families = ["beast", "bird", "dragon", "greenskin", "skeleton", "insect", "demon", "folk", "plant", "ghost", "machine", "golem"];
        string family = families[(number - 1) % families.Length];
        foreach (int side in (ReadOnlySpan<int>)[1, -1])
            Bestiary.Create(family, number / families.Length * 3 + 2, mirrored: side < 0).DrawIn(canvas, new SKRect(side * 178 - 136, -190, side * 178 + 136, 250), ground: false);
    }

    /// <summary>Brightness becomes the red channel.</summary>
    static void DrawAsMask(SKCanvas canvas, Figure figure)
    {
        using var filter = SKColorFilter.CreateColorMatrix([.35f, .55f, .2f, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 1, 0]);
        using var paint = new SKPaint { ColorFilter = filter };
        canvas.SaveLayer(paint);
        figure.Draw(canvas);
        canvas.Restore();
    }
}
