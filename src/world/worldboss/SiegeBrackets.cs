using static KestroGames.PracticeWorld.Brackets;

namespace KestroGames.PracticeWorld;

/// <summary>What the ranks of the siege win.</summary>
static class SiegeBrackets
{
    public static readonly Brackets World = new(
        Framed(1, 50, FrameType.WorldBossGold), Framed(2, 35, FrameType.WorldBossSilver), Framed(7, 25, FrameType.WorldBossBronze),
        Final(20, 15), Final(40, 8), Final(50, 4));

    /// <summary>For everybody with a medal in the worlds of those ranks.</summary>
    public static readonly Brackets International = new(Shared(1, 12), Shared(2, 8), Shared(4, 5), Shared(8, 2));

    static (int, Reward[]) Framed(int ranks, int mushrooms, FrameType frame) =>
        (ranks, [.. Final(ranks, mushrooms).Prizes, new(RewardType.ProfileFrame, (long)frame)]);

    static (int, Reward[]) Shared(int ranks, int mushrooms) => (ranks, [new(RewardType.Mushrooms, mushrooms), new(RewardType.Hourglass, 3 * mushrooms)]);
}
