namespace KestroGames.PracticeWorld;

/// <summary>Decides how something turns out in the legendary dungeon.</summary>
/// <param name="luck">0, unless a developer's word has loaded the dice: from 1, all goes wrong, to 100, all goes well.</param>
readonly struct RunDice(Random random, int luck = 0)
{
    public const int BestLuck = 100;

    /// <summary>From 0 to below 1; low is good.</summary>
    double Roll => luck == 0 ? random.NextDouble() : (BestLuck - luck + 0.5) / BestLuck;

    /// <summary>Whether something good happens that has so many chances in a hundred.</summary>
    public bool Grants(double percent) => Roll * 100 < percent;

    /// <summary>The same for something bad.</summary>
    public bool Inflicts(double percent) => !Grants(100 - percent);

    public double Between(double best, double worst) => best + (worst - best) * Roll;

    public T Any<T>(params IReadOnlyList<T> things) => things[(int)(Roll * things.Count)];

    /// <param name="lots">The best first.</param>
    public T Draw<T>(params IReadOnlyList<(T Thing, int Weight)> lots)
    {
        double mark = Roll * lots.Sum(lot => lot.Weight);
        return lots.First(lot => (mark -= lot.Weight) < 0).Thing;
    }
}
