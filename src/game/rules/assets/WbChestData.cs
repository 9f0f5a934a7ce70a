/*
 * Describes one reward row: the chest, the loot slot and the reward type.
 */
namespace KestroGames.Varnquist.Models;

public sealed class WbChestData
{
    public string ChestType { get; set; } = "";
    public int LootSlot { get; set; }
    public RewardType RewardType { get; set; }
}
