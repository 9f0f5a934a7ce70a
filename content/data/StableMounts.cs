namespace KestroGames.Content;

/// <summary>One of the stables' four kinds of mount.</summary>
/// <param name="TravelPercent">By how much journeys get shorter.</param>
/// <param name="HasReward">Coins come with it.</param>
public sealed record MountTier(int Tier, int TravelPercent, int Coins, int Mushrooms, bool HasReward = false);

/// <summary>What the stables have, for the good and the evil alike.</summary>
public static class StableMounts
{
    public static readonly IReadOnlyList<MountTier> Tiers =
    [
        new(1, 10, 100, 0),
        new(2, 20, 500, 0),
        new(3, 30, 1000, 1),
        new(4, 50, 0, 25, HasReward: true),
    ];

    /// <summary>0 without a mount.</summary>
    public static int TravelPercent(int tier) => Tiers.FirstOrDefault(mount => mount.Tier == tier)?.TravelPercent ?? 0;
}
