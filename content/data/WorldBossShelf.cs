namespace KestroGames.Content;

/// <summary>The world boss, those who besiege it, and the snacks and brackets of other tournaments.</summary>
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
        foreach (int strength in Range(1, BossParts.Strengths))
        {
            int kinds = strength == 1 ? BossParts.Kinds : 1;
            Put($"worldboss/wbbossstrength{strength}{Q}", $"WbBossParts{strength}{Q}", Data(new
            {
                TopSprites = Arts($"boss/top/{strength}", kinds), MiddleSprites = Arts($"boss/middle/{strength}", kinds), BottomSprites = Arts($"boss/bottom/{strength}", kinds),
            }));
        }
        Put($"worldboss/wbbossbroken{Q}", $"WorldBossBroken{Q}",
            Data(new { TopSprites = Arts("boss/top/broken"), MiddleSprites = Arts("boss/middle/broken"), BottomSprites = Arts("boss/bottom/broken") }));
        Put($"worldboss/wbgeneral{Q}", $"WbGeneralSprites{Q}", Data(new { ScreenChangeSign = Art("siege/sign") }));
        foreach (string bundle in new[] { "wbgeneral", "wbchests" }) Put($"worldboss/{bundle}{Q}", $"WbChestSprites{Q}", Rest("siege"));
        Put($"worldboss/wbfight{Q}", $"WbFightSprites{Q}", Data(new
        {
            TowerLevelSprites = new[] { "Top", "Middle", "Bottom" }.Select((level, index) => new
            {
                TowerLevel = level, ButtonActive = Art("panel/button/accept"), ButtonInactive = Art("panel/button/neutral"), Catapult = Art($"siege/catapult/{index + 1}"),
            }),
            TowerCharacters = Arts("siege/fighter", BossThings.Fighters),
        }));
        Put($"worldboss/wbbracketsprites{Q}", $"WorldBossBracketSprites{Q}", Data(new
        {
            RankingIcon = Arts("bracket", BossThings.Brackets),
            RewardGoldFrame = Art("portraitframe/worldbossgold"), RewardSilverFrame = Art("portraitframe/worldbosssilver"),
                RewardBronzeFrame = Art("portraitframe/worldbossbronze"),
        }));
        Put($"gt/gtbracketsprites{Q}", $"gtbracketsprites{Q}", Data(new { RankingIcon = Arts("bracket", BossThings.Brackets) }));
        Put($"circus/circusbracketsprites{Q}", $"circusbracketsprites{Q}", Data(new { RankingIcon = Arts("bracket", BossThings.Brackets) }));
        Put($"gt/gtsnackssprites{Q}", $"gtsnackssprites{Q}", Data(new { Snacks = Arts("snack", Snacks.Count) }));
    }
}
