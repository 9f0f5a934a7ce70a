namespace KestroGames.Content;

/// <summary>The world boss, and those who besiege it.</summary>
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
                TopSprites = Arts($"boss/top/{strength}", kinds), MiddleSprites = Arts($"boss/middle/{strength}", kinds),
                BottomSprites = Arts($"boss/bottom/{strength}", kinds),
            }));
        }
        Put($"worldboss/wbbossbroken{Q}", $"WorldBossBroken{Q}",
            Data(new { TopSprites = Arts("boss/top/broken"), MiddleSprites = Arts("boss/middle/broken"), BottomSprites = Arts("boss/bottom/broken") }));
        Put($"worldboss/wbgeneral{Q}", $"WbGeneralSprites{Q}", Data(new { ScreenChangeSign = Art("siege/sign") }));
        foreach (string side in new[] { "left", "right" })
        {
            Put($"worldboss/wbfightbg{side}{Q}", $"bg_wb_{side}", Art($"half/{side}/place/67"));
            Put($"worldboss/wbfightbgwin{side}{Q}", $"bg_wb_win_{side}", Art($"half/{side}/place/53"));
            Put($"worldboss/wbshopbg{side}{Q}", $"wb_shop_bg_{side}", Art($"catapultyard/{side}"));
        }
        Put($"worldboss/wbshopbgright{Q}", "wb_shop_bg_right_portrait", Art("catapultyard/portrait"));
        Put($"worldboss/wbshopstuff{Q}", $"WbShopStuffSprites{Q}",
            Rest("catapultshop",
                new { CoggWheels = Arts("catapultshop/coggwheels", CatapultShop.Wheels), Steams = Arts("catapultshop/steams", CatapultShop.Steams) }));
        Put($"worldboss/wbjoin{Q}", $"wb_join{Q}", Art("boss/top/1/3"));
        Put($"worldboss/worldbossintro{Q}", $"WorldBossIntroSprites{Q}", Data(new { Background = Art("place/67") }));
        Put($"items/wbupgradeitems{Q}", $"WbItemsMapping{Q}", Data(new
        {
            WbUpgradeItems = from effect in new[] { "AttackDamage", "AttackSpeed", "CriticalChance", "CriticalDamage" }
                             from condition in new[] { "None", "LowHp", "HighHp" }
                             from level in new[] { "None", "Top", "Middle", "Bottom" }
                             select new
                             {
                                 Effect = effect, Condition = condition, TowerLevel = level, ItemSprite = Art($"siege/{effect.ToLowerInvariant()}"),
                                 ItemName = $"wb_upgrade_{effect.ToLowerInvariant()}_{condition.ToLowerInvariant()}"
                             },
        }));
        Put("worldboss/wbeffectinfos", "WbEffectInfos", Data(new
        {
            BasicShot = Template("parts/SiegeShots"), BasicHit = Template("parts/SiegeHits"),
            SpecialShot = Template("parts/SiegeSpecialShots"), SpecialShotOwn = Template("parts/SiegeOwnSpecialShots"),
            BasicShotEmission = new[] { 1.5, 3, 5 }, BasicHitEmission = new[] { 2, 4, 7 }, SpecialShotEmission = new[] { .5, 1, 1.5 },
            BasicShotPositionTop = "-480 330 0", BasicShotPositionMiddle = "-440 0 0", BasicShotPositionBottom = "-400 -330 0",
            BasicShotRotationTop = "0 0 -6", BasicShotRotationMiddle = "0 0 0", BasicShotRotationBottom = "0 0 4",
            BasicHitsPositionTop = "430 330 0", BasicHitsPositionMiddle = "400 20 0", BasicHitsPositionBottom = "420 -300 0",
            SpecialShotPositionTop = "-480 350 0", SpecialShotPositionMiddle = "-440 20 0", SpecialShotPositionBottom = "-400 -310 0",
            SpecialShotRotationTop = "0 0 -6", SpecialShotRotationMiddle = "0 0 0", SpecialShotRotationBottom = "0 0 4",
        }), twin: false);
        foreach (string bundle in new[] { "wbgeneral", "wbchests" }) Put($"worldboss/{bundle}{Q}", $"WbChestSprites{Q}", Rest("siege"));
        Put($"worldboss/wbfight{Q}", $"WbFightSprites{Q}", Data(new
        {
            TowerLevelSprites = new[] { "Top", "Middle", "Bottom" }.Select((level, index) => new
            {
                TowerLevel = level, ButtonActive = Art("panel/button/accept"), ButtonInactive = Art("panel/button/neutral"),
                Catapult = Art($"siege/catapult/{index + 1}"),
            }),
            TowerCharacters = Arts("siege/fighter", BossThings.Fighters),
        }));
        Put($"worldboss/wbbracketsprites{Q}", $"WorldBossBracketSprites{Q}", Data(new
        {
            RankingIcon = Arts("bracket", BossThings.Brackets),
            RewardGoldFrame = Art("portraitframe/worldbossgold"), RewardSilverFrame = Art("portraitframe/worldbosssilver"),
            RewardBronzeFrame = Art("portraitframe/worldbossbronze"),
        }));
    }
}
