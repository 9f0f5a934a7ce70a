namespace KestroGames.Varnquist.Models;

/// <summary>A buff that the merchant of the legendary dungeon sells.</summary>
public sealed class DungeonMerchantItem(DungeonBuffType type, int packed, int keyPrice)
{
    public DungeonBuffType Type { get; } = type;
    public int Duration { get; } = packed / Dungeons.BuffDurationMultiplier;
    public int Power { get; } = packed % Dungeons.BuffDurationMultiplier;
    public int KeyPrice { get; } = keyPrice;
}
