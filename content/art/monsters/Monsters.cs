namespace KestroGames.Content;

/// <summary>Every monster and pet by its number, "monster/812", or by its family, "monster/dragon/3". Any number draws.</summary>
[Draws("monster")]
sealed class Monsters : RuledPainter
{
    public override IEnumerable<string> Examples => Bestiary.Families.SelectMany(family => Enumerable.Range(1, 8).Select(number => $"monster/{family}/{number}"));

    public override SKSizeI Size(ArtName name) => new(900, 900);

    /// <summary>The lower half of the shadow.</summary>
    public override SKRect Overflow(ArtName name) => new(0, 0, 0, 60);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var figure = name.Count > 2 ? Bestiary.Create(name[1], name.Number(2)) : Bestiary.Create(name.Number(1));
        figure.DrawIn(canvas, new SKRect(20, 20, 880, 880));
    }
}
