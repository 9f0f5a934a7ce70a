/*
 * Computes and shows the values derived from the attributes, together with their labels, colours
 * and tool tips. There are two ways in: SetSecondaryStats for players, companions and pets, and
 * SetDollSecondaryStats for a doll. Both settle the damage of the second hand first, then pass
 * through ShowValues, write the hit points themselves, and end with SetColors and SetupTooltips.
 * The lists are indexed by the numeric value of AttributeType, so their order in the scene must
 * match it.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>What the attributes lead to: one cell below each of them. That of the main attribute shows the damage.</summary>
public sealed class PlayerSecondaryStatsComponent : Component
{
    /// <summary>
    /// The attribute's number doubles as the index of its cell.
    /// </summary>
    const int HitPoints = (int)AttributeType.Constitution, CriticalHit = (int)AttributeType.Luck;

    [Bound] List<LocaText> labelTexts = [];
    [Bound] List<KestroText> valueTexts = [];
    [Bound] List<ToolTip> toolTips = [];

    /// <summary>Defence, evasion, resistance, hit points, critical hit.</summary>
    public IReadOnlyList<KestroText> ValueTexts => valueTexts;

    static GameModel Model => GameModelManager.CurrentGameModel;

    /// <param name="potion">For life.</param>
    /// <param name="player">None for companions and pets.</param>
    public void SetSecondaryStats(IStats stats, Class characterClass, int level, Potion? potion, int secondDamageMin, int secondDamageMax, Player? player)
    {
        // A companion is looked up among the own ones by class. For a pet the holder stays null,
        // and what follows has to cope with that.
        var holder = player ?? (stats.StatsType == StatsType.Companion ? (IAttributeHolder?)Model.Towers.Own.GetCompanion(characterClass) : null);
        var second = OtherHand(characterClass, level, secondDamageMin, secondDamageMax);
        ShowValues(characterClass, level, Stats.Damage(characterClass, stats, second.Min, second.Max),
            type => stats.GetBaseAttribute(type) + stats.GetBonus(type));
        // A holder knows its own life value. Only without one, as for a pet, are the hit points
        // calculated from the stats, where a missing potion counts as 0.
        valueTexts[HitPoints].Text = (holder?.LifeBarValue
            ?? Stats.HitPoints(level, characterClass, stats.TotalConstitution, stats.PlayerPortalBonus, potion?.Power ?? 0,
                0, isCompanion: false)).ToNumberString();
        SetColors(player, stats.StatsType == StatsType.Pet);
        SetupTooltips(holder, characterClass, stats, potion, CalculatedStats.GetDamageFactor(stats, characterClass),
            (stats.DamageMin, stats.DamageMax), second);
    }

    public void SetDollSecondaryStats(Doll doll, IStats stats, Class characterClass, int level, Potion? potion, Player player,
        int secondDamageMin, int secondDamageMax)
    {
        var second = OtherHand(characterClass, level, secondDamageMin, secondDamageMax);
        (int Min, int Max) weapon = (doll.GetWeaponDamageMin(), doll.GetWeaponDamageMax());
        // A class without known values counts as having a main attribute of 0, which then enters
        // both the damage and the damage factor of the tool tip.
        int attribute = ClassValues.TryGet(characterClass, out var values) ? doll.TotalAttributeValue(player, values.MainAttribute) : 0;
        ShowValues(characterClass, level, Stats.DollDamage(characterClass, weapon.Min, weapon.Max, attribute, stats.GuildPortalBonus, second.Min, second.Max),
            type => doll.TotalAttributeValue(player, type));
        // Taken from the doll and not from the player's stats, as the doll may wear something
        // else.
        valueTexts[HitPoints].Text = doll.LifeBarValue(player).ToNumberString();
        SetColors(player, isPet: false);
        SetupTooltips(doll, characterClass, stats, potion, Stats.GetDollDamageFactor(attribute, characterClass), weapon, second);
    }

    /// <summary>Who fights with two weapons and has only one hits with his fist as well.</summary>
    static (int Min, int Max) OtherHand(Class characterClass, int level, int min, int max)
    {
        // The pair (0, 0) means that there is no second weapon. A class with two weapons then gets
        // its unarmed damage, while (3, 5) stays as it is, and a class with one weapon keeps (0,
        // 0).
        if (characterClass.HasTwoWeapons() && (min, max) == (0, 0))
            CalculatedStats.GetUnarmedDamage(characterClass, secondaryDamage: true, level, out min, out max);
        return (min, max);
    }

    void ShowValues(Class characterClass, int level, int damage, Func<AttributeType, int> total)
    {
        var main = Character.GetMainAttribute(characterClass);
        // The position in this array is cast to AttributeType below, so strength, dexterity and
        // intelligence must stand in the order of their enum values.
        long[] results =
        [
            Stats.Defense(total(AttributeType.Strength)), Stats.Evasion(total(AttributeType.Dexterity)), Stats.Resistance(total(AttributeType.Intelligence))
        ];
        for (int i = 0; i < results.Length; i++)
        {
            labelTexts[i].TextID = AttributeLocaHelper.GetSecondaryStatLabelID((AttributeType)i, main);
            // The main attribute's own result is dropped in favour of the damage: if the main
            // attribute has the number 1, the second cell shows "~" and the damage instead of the
            // evasion. The label is chosen by the same comparison.
            valueTexts[i].Text = (AttributeType)i == main ? $"~{damage.ToNumberString()}" : results[i].ToNumberString();
        }
        // Hit points and critical hit do not depend on the main attribute, so their labels are
        // left alone.
        valueTexts[CriticalHit].Text = Stats.CriticalHit(level, total(AttributeType.Luck)).ToNumberString() + LocaExtensions.PercentSign;
    }

    void SetColors(Player? player, bool isPet)
    {
        // A player decides the colour of each cell himself; the fallback serves companions and
        // pets, for whom the player is null.
        for (int i = 0; i < valueTexts.Count; i++)
            valueTexts[i].SetValueColor(player?.GetSecondaryAttributeColor((AttributeType)i)
                ?? (isPet ? ColorProvider.FontColors.Default : ColorProvider.FontColors.CharacterSecondaryStatsColor));
    }

    // ---- tool tips

    void SetupTooltips(IAttributeHolder? holder, Class characterClass, IStats stats, Potion? potion, float damageFactor,
        (int Min, int Max) weapon, (int Min, int Max) second)
    {
        // Tool tips are optional: a view without them shows the values only.
        if (toolTips.Count == 0) return;
        // Copied to locals because the text functions below run later, when a tool tip asks for
        // its text. Bonuses and ranges therefore stay as they were at this call, and a change
        // needs a new one.
        int guildBonus = stats.GuildPortalBonus, portalBonus = stats.PlayerPortalBonus;
        (int, int)[] ranges = [Range(weapon), Range(second)];
        var main = Character.GetMainAttribute(characterClass);
        for (int i = 0; i < HitPoints; i++)
        {
            // Declared inside the loop so that each text function keeps its own attribute.
            // Capturing i would give them all its final value.
            var type = (AttributeType)i;
            if (type == main)
                SetDamageTooltip(toolTips[i], characterClass, ranges[0],
                    () => AttributeLocaHelper.GetDamageTooltipText(type, characterClass, holder, ranges, guildBonus));
            else SetTooltip(toolTips[i], $"attribute_result_{i + 1}",
                () => LocaProvider.Localize("generic_attribute_result_explanation", AttributeLocaHelper.GetAttributeText(type)));
        }
        // Read once here; a null holder passes on a null inventory.
        int healthRune = CalculatedStats.GetRuneBonus(holder?.Inventory, RuneAttributeType.AdventureHealthBonus);
        SetTooltip(toolTips[HitPoints], "life", () => AttributeLocaHelper.GetHitPointsTooltipText(characterClass, potion, portalBonus, healthRune));
        SetTooltip(toolTips[CriticalHit], "crit_long", () => AttributeLocaHelper.GetCriticalHitTooltipText(Model, holder, stats.StatsType == StatsType.Pet));

        (int, int) Range((int Min, int Max) damage) =>
            (CalculatedStats.CalculateDamageValue(damage.Min, damageFactor, guildBonus),
                CalculatedStats.CalculateDamageValue(damage.Max, damageFactor, guildBonus));
    }

    static void SetTooltip(ToolTip toolTip, string headerTextID, Func<string> getText)
    {
        toolTip.Type = ToolTipType.Header;
        // Has to be reset, since the same tool tip may have shown the damage for a class with
        // another main attribute, and SetDamageTooltip turns this on.
        toolTip.UseTextHeader = false;
        toolTip.HeaderTextID = headerTextID;
        toolTip.GetText = getText;
    }

    /// <summary>With one weapon the header already tells its range.</summary>
    static void SetDamageTooltip(ToolTip toolTip, Class characterClass, (int, int) range, Func<string> getText)
    {
        // The header is finished text here, not a text ID as in the other tool tips.
        string damage = LocaProvider.Localize("damage");
        SetTooltip(toolTip, characterClass.HasTwoWeapons()
            ? damage
            : $"{damage} {AttributeLocaHelper.GetDamageRangeString(range, inParentheses: true).ApplyTooltipStylePlain4InHeader()}", getText);
        // Must come after SetTooltip, which switches it off.
        toolTip.UseTextHeader = true;
    }
}
