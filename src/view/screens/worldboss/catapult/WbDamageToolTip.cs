/*
 * Text builds the whole explanation on each read: the formula, a hint if no damage can be dealt,
 * then one block for each attribute. A block gives the total and below it a line for each upgrade
 * behind it. Whether damage is dealt governs the styling throughout, and the remaining catapult
 * time decides whether upgrades appear at all.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Explains the damage of an hour, attribute by attribute and upgrade by upgrade.</summary>
public sealed class WbDamageToolTip(GameModel model)
{
    readonly WorldBoss worldBoss = model.WorldBoss;

    bool DealsDamage => worldBoss.CanMakeDamageCurrently;

    /// <summary>
    /// Once the time is up the list is empty, so totals fall to their basis and no upgrade lines
    /// remain.
    /// </summary>
    IEnumerable<WbUpgradeBought> Upgrades => worldBoss.CatapultSecondsLeft > 0 ? worldBoss.CatapultUpgrades : [];

    public string Text
    {
        get
        {
            // X stands in the formula for a class that has no weapon power factor.
            string factor = model.Players.Own.Class.TryGetWeaponPowerFactor(out float power) ? power.ToNumberStringOptionalDecimals() : "X";
            // An empty array adds no block, where an empty string would leave a gap between the
            // separators.
            string[] hint = DealsDamage ? [] : [LocaProvider.Localize("wb_no_damage_hint").MakeLightRed()];
            string text = string.Join("\n\n",
            [
                LocaProvider.Localize("wb_attack_dmg_rate_calculation", Value(factor)), .. hint,
                Percentage(WbUpgradeEffectType.AttackDamage, basis: 0), AttackSpeed(),
                Percentage(WbUpgradeEffectType.CriticalChance, WorldBoss.CatapultBaseCritChance),
                Percentage(WbUpgradeEffectType.CriticalDamage, WorldBoss.CatapultBaseCritDamage), SpecialAttackChance(),
            ]);
            // Without damage everything turns grey; Value then leaves its numbers unstyled, so no
            // highlight interrupts it.
            return (DealsDamage ? text : text.Colorize(VQRichTextHelper.GreyColor)).AlignLeft(useBold: false);
        }
    }

    /// <summary>
    /// With a basis of 10 and upgrades of 5 (active) and 3 (inactive), the total is 15, followed by
    /// the basis line and both upgrades. A basis of 0 gets no line.
    /// </summary>
    string Percentage(WbUpgradeEffectType effect, int basis) =>
        $"{WbUpgrades.AttributeOf(effect).WithColon()} {Value(Percent(basis + Total(effect)))}"
        + (basis > 0 ? $"\n + {basis.ToPercentString(signed: false)} {LocaProvider.Localize("basis")}" : "") + Lines(effect);

    string AttackSpeed()
    {
        const WbUpgradeEffectType Speed = WbUpgradeEffectType.AttackSpeed;
        // The active speed bonuses go into GetAttackInterval, whose seconds Duration rounds down:
        // 90.7 counts as 90.
        string pace = DealsDamage ? LocaProvider.Localize("wb_attack_speed_value", Value(WbTexts.Duration(WorldBoss.GetAttackInterval(Total(Speed)))))
            : LocaProvider.Localize("never");
        return $"{WbUpgrades.AttributeOf(Speed).WithColon()} {pace}{Lines(Speed)}";
    }

    /// <summary>A finished upgrade counts, whether it acts or not.</summary>
    string SpecialAttackChance()
    {
        WbUpgradeBought[] finished = [.. Upgrades.Where(upgrade => upgrade.IsMaxEffectReached)];
        // Only the number of finished upgrades matters, whatever their effect; without damage the
        // chance is 0, though their lines stay listed.
        int chance = DealsDamage ? WorldBoss.GetSpecialAttackChance(finished.Length) : 0;
        return $"{LocaProvider.Localize("wb_special_attack_chance").WithColon()} {Value(Percent(chance))}"
            + string.Concat(finished.Select(upgrade => Line(upgrade, WorldBoss.SpecialAttackChancePerMaxUpgrade, DealsDamage)));
    }

    /// <summary>
    /// Unlike Lines, this leaves inactive upgrades out, so the listed bonuses can add up to more
    /// than the total.
    /// </summary>
    float Total(WbUpgradeEffectType effect) =>
        Upgrades.Where(upgrade => upgrade.Effect == effect && WbUpgrades.IsActive(worldBoss, upgrade)).Sum(upgrade => upgrade.UpgradeValue);

    string Lines(WbUpgradeEffectType effect) => string.Concat(
        from upgrade in Upgrades where upgrade.Effect == effect select Line(upgrade, upgrade.UpgradeValue, WbUpgrades.IsActive(worldBoss, upgrade)));

    static string Line(WbUpgradeBought upgrade, float bonus, bool isActive)
    {
        string line = LocaProvider.Localize("wb_catapult_bonus", Percent(bonus), WbUpgrades.NameOf(upgrade));
        // An inactive bonus stays visible in a plainer style.
        return "\n " + (isActive ? line : line.ApplyTooltipStylePlain3());
    }

    string Value(string text) => DealsDamage ? text.ApplyTooltipStylePlain4() : text;

    static string Percent(float value) => value.ToPercentStringOptionalDecimals(signed: false);
}
