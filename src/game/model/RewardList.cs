namespace KestroGames.Varnquist.Models;

/// <summary>The sums of rewards by type, as the messages of several features carry them.</summary>
public static class RewardList
{
    /// <summary>Replaces the sums by those of a message: its source, then pairs of type and amount.</summary>
    public static void Read(IReadOnlyList<long> values, Dictionary<RewardType, long> rewards)
    {
        rewards.Clear();
        for (int i = 1; i + 1 < values.Count; i += 2) Add(rewards, (RewardType)values[i], values[i + 1]);
    }

    /// <summary>Adds an amount; mixed fruits are that many of each kind.</summary>
    public static void Add(Dictionary<RewardType, long> rewards, RewardType type, long amount)
    {
        if (type == RewardType.PetMixedFruits)
        {
            for (var fruit = RewardType.Fruit1; fruit <= RewardType.Fruit5; fruit++) Add(rewards, fruit, amount);
        }
        else if (type != RewardType.Void)
        {
            rewards[type] = rewards.GetValueOrDefault(type) + amount;
        }
    }
}
