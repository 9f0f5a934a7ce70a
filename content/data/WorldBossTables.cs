namespace KestroGames.Content;

/// <summary>The world boss's chests, and how the catapult's upgrades get cheaper.</summary>
public static class WorldBossTables
{
    public static readonly IReadOnlyList<WorldBossChest> Chests =
    [
        new("CHEST_NORMAL", "WorldBossCatalysts", "Gold", "Souls", "PetMixedFruits"),
        new("CHEST_PARTICIPATION", "WorldBossMedals", "Gold", "Metal", "Arcane", "ItemRandom"),
        new("CHEST_MOST_DAMAGE", "WorldBossMedals", "Gold", "Souls", "Arcane", "ItemRandom"),
        new("CHEST_LASTHIT", "WorldBossMedals", "Gold", "Souls", "PetMixedFruits", "ItemRandom"),
    ];

    /// <summary>The share of the price that is left when the catapult stands for fewer minutes; the most minutes first.</summary>
    public static readonly IReadOnlyList<(int Minutes, float Share)> UpgradePrices = [(360, 0.8f), (240, 0.6f), (120, 0.4f), (60, 0.25f)];
}
