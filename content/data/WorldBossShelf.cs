namespace KestroGames.Content;

sealed class WorldBossShelf : Shelf
{
    public override void Fill()
    {
        Put("worldboss/chestdata", "WbChestConfig", Data(new
        {
            Data = WorldBossTables.Chests.SelectMany(chest => chest.Possible.Select(reward => (Slot: 2, Reward: reward)).Prepend((Slot: 1, Reward: chest.Sure))
                .Select(loot => new { ChestType = chest.Type, LootSlot = loot.Slot, RewardType = loot.Reward })),
        }), twin: false);
        Put("worldboss/upgradecostfactordata", "WbUpgradeCostReductionConfig", Data(new
        {
            Data = WorldBossTables.UpgradePrices.Select(price => new { price.Minutes, CostFactor = price.Share }),
        }), twin: false);
    }
}
