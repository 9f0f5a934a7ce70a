namespace KestroGames.PracticeWorld;

/// <summary>What the ranks of the siege win.</summary>
static class SiegeBrackets
{
    public static readonly Brackets World = new(
        Framed(1, 50, FrameType.WorldBossGold), Framed(2, 35, FrameType.WorldBossSilver), Framed(7, 25, FrameType.WorldBossBronze),
        Plain(20, 15), Plain(40, 8), Plain(50, 4));

    /// <summary>For everybody with a medal in the worlds of those ranks.</summary>
    public static readonly Brackets International = new(Shared(1, 12), Shared(2, 8), Shared(4, 5), Shared(8, 2));

    static (int Size, Reward[] Prizes) Plain(int ranks, int mushrooms) =>
        (ranks, [new(RewardType.Mushrooms, mushrooms), new(RewardType.Hourglass, 2 * mushrooms), new(RewardType.LuckyCoins, 4 * mushrooms)]);

    static (int, Reward[]) Framed(int ranks, int mushrooms, FrameType frame) =>
        (ranks, [.. Plain(ranks, mushrooms).Prizes, new(RewardType.ProfileFrame, (long)frame)]);

    static (int, Reward[]) Shared(int ranks, int mushrooms) => (ranks, [new(RewardType.Mushrooms, mushrooms), new(RewardType.Hourglass, 3 * mushrooms)]);
}
