namespace KestroGames.PracticeWorld;

/// <summary>Draws by the world's own chance.</summary>
static class Lots
{
    public static IEnumerable<T> Shuffled<T>(this IEnumerable<T> things, Random random) => things.OrderBy(_ => random.Next());

    /// <summary>The heavier a thing is, the likelier it comes early.</summary>
    public static IEnumerable<T> Drawn<T>(this IEnumerable<(T Thing, int Weight)> lots, Random random) =>
        lots.OrderByDescending(lot => Math.Pow(random.NextDouble(), 1.0 / lot.Weight)).Select(lot => lot.Thing);
}
