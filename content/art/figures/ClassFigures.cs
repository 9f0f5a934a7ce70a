/*
 * Paints a class at full length, chosen by the number in the art name. Paint builds a Figure with
 * dice made from the full name, and the hero from Create draws its parts into that figure. DrawIn
 * must come last, since it puts the finished figure on the canvas, 20 pixels in from the edges.
 */
namespace KestroGames.Content;

/// <summary>The eleven classes in the order of their numbers, full length: "hero/1" is the warrior.</summary>
[Draws("hero")]
sealed class ClassFigures : RuledPainter
{
    public const int Count = 11;

    public override IEnumerable<string> Examples => Enumerable.Range(1, Count).Select(number => $"hero/{number}");

    public override SKSizeI Size(ArtName name) => new(1000, 1200);

    public override SKPoint Pivot(ArtName name) => new(.5f, 0);

    /// <summary>The lower half of the shadow.</summary>
    public override SKRect Overflow(ArtName name) => new(0, 0, 0, 60);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var figure = new Figure(new Dice(name.Full));
        Create(figure, name.Number(1, 1)).Draw();
        figure.DrawIn(canvas, new SKRect(20, 20, 980, 1180));
    }

    /// <summary>
    /// Numbers outside 2 to 11 fall to the warrior, so 1, 0 and 99 give the same hero and no
    /// exception.
    /// </summary>
    public static Hero Create(Figure figure, int number) => number switch
    {
        2 => new MageHero(figure),
        3 => new ScoutHero(figure),
        4 => new AssassinHero(figure),
        5 => new BattleMageHero(figure),
        6 => new BerserkerHero(figure),
        7 => new DemonHunterHero(figure),
        8 => new DruidHero(figure),
        9 => new BardHero(figure),
        10 => new NecromancerHero(figure),
        11 => new PaladinHero(figure),
        _ => new WarriorHero(figure),
    };
}
