/*
 * Puts everything the siege of the world boss needs under its names: tables for chests and upgrade
 * prices, the boss's parts, backgrounds, shop, items, effects and brackets. Fill makes them in one
 * pass. Tables are turned from WorldBossTables and BossThings into rows, pictures are counted by
 * BossParts, CatapultShop and BossThings, and what belongs to the three tower levels is kept in
 * the order top, middle, bottom.
 */
namespace KestroGames.Content;

/// <summary>The world boss, and those who besiege it.</summary>
sealed class WorldBossShelf : Shelf
{
    public override void Fill()
    {
        // Each chest becomes several rows: its sure reward in slot 1, put in front, then each
        // possible one in slot 2. CHEST_NORMAL gives four rows, the other three chests five each,
        // 19 in all. A chest with nothing possible would still give its sure row.
        Put("worldboss/chestdata", "WbChestConfig", Data(new
        {
            Data = WorldBossTables.Chests.SelectMany(chest => chest.Possible.Select(reward => (Slot: 2, Reward: reward)).Prepend((Slot: 1, Reward: chest.Sure))
                .Select(loot => new { ChestType = chest.Type, LootSlot = loot.Slot, RewardType = loot.Reward })),
        }), twin: false);
        // The rows keep the table's order, from 360 minutes at 0.8 of the price down to 60 minutes
        // at 0.25.
        Put("worldboss/upgradecostfactordata", "WbUpgradeCostReductionConfig", Data(new
        {
            Data = WorldBossTables.UpgradePrices.Select(price => new { price.Minutes, CostFactor = price.Share }),
        }), twin: false);
        // Each strength gets a bundle of its own, with as many tops, middles and bottoms as there
        // are kinds.
        foreach (int strength in Range(1, BossParts.Strengths))
        {
            Put($"worldboss/wbbossstrength{strength}{Q}", $"WbBossParts{strength}{Q}", Data(new
            {
                TopSprites = Arts($"boss/top/{strength}", BossParts.Kinds),
                MiddleSprites = Arts($"boss/middle/{strength}", BossParts.Kinds),
                BottomSprites = Arts($"boss/bottom/{strength}", BossParts.Kinds),
            }));
        }
        // The broken boss has one picture for each part, still given as arrays so that the fields
        // match those of the whole boss.
        Put($"worldboss/wbbossbroken{Q}", $"WorldBossBroken{Q}", Data(new
        {
            TopSprites = Arts("boss/top/broken", 1), MiddleSprites = Arts("boss/middle/broken", 1), BottomSprites = Arts("boss/bottom/broken", 1),
        }));
        Put($"worldboss/wbgeneral{Q}", $"WbGeneralSprites{Q}", Data(new { ScreenChangeSign = Art("siege/sign") }));
        foreach (string side in new[] { "left", "right" })
        {
            // The side goes into the bundle, the asset and the art: left puts bg_wb_left, drawn
            // from half/left/siegeground/field.
            Put($"worldboss/wbfightbg{side}{Q}", $"bg_wb_{side}", Art($"half/{side}/siegeground/field"));
            Put($"worldboss/wbfightbgwin{side}{Q}", $"bg_wb_win_{side}", Art($"half/{side}/siegefeast/green"));
            Put($"worldboss/wbshopbg{side}{Q}", $"wb_shop_bg_{side}", Art($"half/{side}/catapultyard/wide"));
        }
        // The portrait view has no halves, yet it lies in the bundle of the right one. If the
        // bundle name in the loop changes, this one has to follow.
        Put($"worldboss/wbshopbgright{Q}", "wb_shop_bg_right_portrait", Art("catapultyard/portrait"));
        Put($"worldboss/wbshopstuff{Q}", $"WbShopStuffSprites{Q}",
            Rest("catapultshop",
                new { CoggWheels = Arts("catapultshop/coggwheels", CatapultShop.Wheels), Steams = Arts("catapultshop/steams", CatapultShop.Steams) }));
        Put($"worldboss/wbjoin{Q}", $"wb_join{Q}", Art("siegecall/recruiter"));
        Put($"worldboss/worldbossintro{Q}", $"WorldBossIntroSprites{Q}", Data(new { Background = Art("siegeground/land") }));
        // The picture depends on effect, condition and level, but the name leaves the level out,
        // so upgrades that differ only in level share a name. Lowering it invariantly keeps the
        // name the same whatever the machine's language.
        Put($"items/wbupgradeitems{Q}", $"WbItemsMapping{Q}", Data(new
        {
            WbUpgradeItems = BossThings.Upgrades.Select(upgrade => new
            {
                upgrade.Effect, upgrade.Condition, TowerLevel = upgrade.Level,
                ItemSprite = Art(BossThings.UpgradePicture(upgrade.Effect, upgrade.Condition, upgrade.Level)),
                ItemName = $"wb_upgrade_{upgrade.Effect}_{upgrade.Condition}".ToLowerInvariant(),
            }),
        }));
        // Positions and rotations are texts of three numbers parted by spaces. Basic and special
        // shots start from the same three places, so moving a level means changing both.
        Put("worldboss/wbeffectinfos", "WbEffectInfos", Data(new
        {
            BasicShot = Template("parts/SiegeShots"), BasicHit = Template("parts/SiegeHits"),
            SpecialShot = Template("parts/SiegeSpecialShots"), SpecialShotOwn = Template("parts/SiegeOwnSpecialShots"),
            BasicShotEmission = new[] { 1.5, 3, 5 }, BasicHitEmission = new[] { 2, 4, 7 }, SpecialShotEmission = new[] { .5, 1, 1.5 },
            BasicShotPositionTop = "-250 240 0", BasicShotPositionMiddle = "-250 0 0", BasicShotPositionBottom = "-250 -236 0",
            BasicShotRotationTop = "0 0 0", BasicShotRotationMiddle = "0 0 0", BasicShotRotationBottom = "0 0 0",
            BasicHitsPositionTop = "40 220 0", BasicHitsPositionMiddle = "30 0 0", BasicHitsPositionBottom = "30 -230 0",
            SpecialShotPositionTop = "-250 240 0", SpecialShotPositionMiddle = "-250 0 0", SpecialShotPositionBottom = "-250 -236 0",
            SpecialShotRotationTop = "0 0 0", SpecialShotRotationMiddle = "0 0 0", SpecialShotRotationBottom = "0 0 0",
        }), twin: false);
        // The asset WbChestSprites is put into two bundles from the same art, so it is found in
        // either.
        foreach (string bundle in new[] { "wbgeneral", "wbchests" }) Put($"worldboss/{bundle}{Q}", $"WbChestSprites{Q}", Rest("siege"));
        // The order of the levels picks the pictures: Top takes catapult and parapet 1, Bottom
        // takes 3. The buttons are the same on all levels.
        Put($"worldboss/wbfight{Q}", $"WbFightSprites{Q}", Data(new
        {
            TowerLevelSprites = new[] { "Top", "Middle", "Bottom" }.Select((level, index) => new
            {
                TowerLevel = level, ButtonActive = Art("panel/round/accept"), ButtonInactive = Art("panel/round/neutral"),
                Catapult = Art($"siege/catapult/{index + 1}"), TowerOverlay = Art($"siegeground/parapet/{index + 1}"),
            }),
            TowerCharacters = Arts("siege/fighter", BossThings.Fighters),
        }));
        Put($"worldboss/wbbracketsprites{Q}", $"WorldBossBracketSprites{Q}", Data(new { RankingIcon = Arts("bracket", BossThings.Brackets) }));
    }
}
