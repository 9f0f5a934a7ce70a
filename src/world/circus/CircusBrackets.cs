namespace KestroGames.PracticeWorld;

/// <summary>What the ranks of the circus win.</summary>
static class CircusBrackets
{
    public static readonly Brackets Daily = new(Day(1, 100, 5), Day(2, 80, 4), Day(7, 60, 3), Day(20, 40, 2), Day(40, 20, 1), Day(50, 10, 1));
    public static readonly Brackets Total = new(Show(1, 50), Show(2, 35), Show(7, 25), Show(20, 15), Show(40, 8), Show(50, 4));

    static (int, Reward[]) Day(int ranks, int goldenCoins, int mushrooms) =>
        (ranks, [new(RewardType.CircusRankingPointsSuper, goldenCoins), new(RewardType.Mushrooms, mushrooms)]);

    static (int, Reward[]) Show(int ranks, int mushrooms) =>
        (ranks, [new(RewardType.Mushrooms, mushrooms), new(RewardType.Hourglass, 2 * mushrooms), new(RewardType.LuckyCoins, 4 * mushrooms)]);
}
