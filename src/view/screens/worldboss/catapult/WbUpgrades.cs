/*
 * Turns an upgrade into what the player sees of it, and decides whether it acts at this moment.
 * Picture and name come from the items mapping through FindMatchingUpgrade, with a default sprite
 * or an empty name when nothing matches. The description is built from the upgrade's own fields
 * and localized texts, so it does not need the mapping.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Picture, name and description of the catapult's upgrades, bought or offered.</summary>
public static class WbUpgrades
{
    public static Sprite SpriteOf(WbUpgrade upgrade) => FindMatchingUpgrade(upgrade)?.ItemSprite ?? SpriteProvider.DefaultSprite;

    public static string NameOf(WbUpgrade upgrade) => FindMatchingUpgrade(upgrade) is { ItemName: not "" and var id } ? LocaProvider.Localize(id) : "";

    /// <summary>
    /// False while the boss cannot be damaged or the player's level has no data. The check for a
    /// total above zero also guards the division, and 100.0 keeps the fraction: 30 of 200 life
    /// gives 15 percent.
    /// </summary>
    public static bool IsActive(WorldBoss worldBoss, WbUpgrade upgrade) =>
        worldBoss.CanMakeDamageCurrently && worldBoss.GetTowerLevelData(worldBoss.TowerLevel) is { HpBossTotal: > 0 } part
        && WbUpgrade.Acts(upgrade.Condition, upgrade.TowerLevel, worldBoss.TowerLevel, 100.0 * part.HpBossCurrent / part.HpBossTotal);

    /// <summary>Where and when it acts, then what it does.</summary>
    public static string Describe(WbUpgrade upgrade)
    {
        string place = upgrade.TowerLevel switch
        {
            WbTowerLevel.Top => Line("works_on_upper_tower_level"),
            WbTowerLevel.Middle => Line("works_on_middle_tower_level"),
            WbTowerLevel.Bottom => Line("works_on_lower_tower_level"),
            _ => "",
        };
        string time = upgrade.Condition switch
        {
            WbUpgradeEffectCondition.HighHp => Line("works_on_boss_highhp", WorldBoss.WorldBossHighHPPercent.ToNumberString()),
            WbUpgradeEffectCondition.LowHp => Line("works_on_boss_lowhp", WorldBoss.WorldBossLowHPPercent.ToNumberString()),
            _ => "",
        };
        // Place and time each bring their own line break, so a blank line follows them. With
        // neither, the text would start with a break, which TrimStart removes.
        return $"{place}{time}\n{AttributeOf(upgrade.Effect)}  {upgrade.UpgradeValue.ToPercentString()}".TrimStart();

        static string Line(string textID, params string[] values) => LocaProvider.Localize(textID, values) + "\n";
    }

    public static string AttributeOf(WbUpgradeEffectType effect) => effect switch
    {
        WbUpgradeEffectType.AttackDamage => LocaProvider.Localize("damage_bonus"),
        WbUpgradeEffectType.AttackSpeed => LocaProvider.Localize("wb_attack_speed_attribute"),
        WbUpgradeEffectType.CriticalChance => LocaProvider.Localize("crit_long"),
        WbUpgradeEffectType.CriticalDamage => LocaProvider.Localize("critical_hit_damage_bonus"),
        _ => "",
    };

    /// <summary>
    /// Effect, condition and tower level must all agree. Upgrade level and value are not compared,
    /// so upgrades that differ in these alone share an item. Null when the mapping is not loaded.
    /// </summary>
    static WbUpgradeItem? FindMatchingUpgrade(WbUpgrade upgrade) =>
        ContentManager.GetContent<WbItemsMapping>(ContentIdentifierHelper.GetWorldBossItemsMappingIdentifier())?.WbUpgradeItems
            .Find(item => (item.Effect, item.Condition, item.TowerLevel) == (upgrade.Effect, upgrade.Condition, upgrade.TowerLevel));
}
