namespace KestroGames.Content;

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
