/*
 * Pairs numbers of ranks with prizes; Tent pays daily and final prizes from these tables, and
 * CircusPreviewReward shows their loot.
 */
using static KestroGames.PracticeWorld.Brackets;

namespace KestroGames.PracticeWorld;

/// <summary>What the ranks of the circus win.</summary>
static class CircusBrackets
{
    public static readonly Brackets Daily = new(Day(1, 100, 5), Day(2, 80, 4), Day(7, 60, 3), Day(20, 40, 2), Day(40, 20, 1), Day(50, 10, 1));
    public static readonly Brackets Total = new(Final(1, 50), Final(2, 35), Final(7, 25), Final(20, 15), Final(40, 8), Final(50, 4));

    /// <summary>
    /// Once Tent receives them, the golden coins count toward the total ranking.
    /// </summary>
    static (int, Reward[]) Day(int ranks, int goldenCoins, int mushrooms) =>
        (ranks, [new(RewardType.CircusRankingPointsSuper, goldenCoins), new(RewardType.Mushrooms, mushrooms)]);
}
