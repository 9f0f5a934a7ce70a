namespace KestroGames.Content;

/// <summary>What stands over the news: "news/1".</summary>
[Draws("news")]
sealed class NewsPictures : Painter
{
    const int Width = 1000, Height = 260;

    static readonly Theme[] themes =
    [
        new(0x4E7A3A, 0xF0E2A0, Things.Beer, Things.Mug, Things.Heart),
        new(0xA8402E, 0xF0C070, Things.Swords, Things.Arena, Things.Shield),
        new(0x5A3A8A, 0xF0C86A, Things.Firework, Things.Star, Things.Calendar),
    ];

    public override IEnumerable<string> Examples => themes.Select((_, i) => $"news/{i + 1}");

    public override SKSizeI Size(ArtName name) => new(Width, Height);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var pen = new Pen(canvas);
        Occasions.Framed(pen, Width, Height, () => themes[(name.Number(1, 1) - 1) % themes.Length].Draw(pen, Width, Height));
    }
}
