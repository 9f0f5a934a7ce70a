/*
 * Turns classes, folks, mounts, potions and equipment into text IDs, icon tags and finished tool
 * tips. The small methods map an enum value to an ID, and several answer a value they do not know
 * with an empty string. The overviews walk fixed orders instead of the dictionaries they receive,
 * so lines keep their places, and they grey out what is missing or below 1. Rune and critical hit
 * lines are shared with AttributeLocaHelper, which in turn takes class and potion icons and the
 * armor formula from here. Colours and texts are read at each call, so nothing has to be refreshed
 * when they change.
 */
using System.Text;

namespace KestroGames.Varnquist.Loca;

/// <summary>Names of classes, folks, mounts and potions, and the overviews of what a character's equipment carries.</summary>
public static class CharacterLocaHelper
{
    public const string CLASS_NAME_ = "class_name_";
    public const string CLASS_INFO_ = "class_info_";
    public const string FOLK_NAME_ = "folk_name_";
    public const string FOLK_INFO_ = "folk_info_";
    public const string MOUNT_NAME_GOOD_ = "mount_name_good_";
    public const string MOUNT_NAME_EVIL_ = "mount_name_evil_";
    public const string MOUNT_TEXT_GOOD_ = "mount_text_good_";
    public const string MOUNT_TEXT_EVIL_ = "mount_text_evil_";
    public const int MountTooltipSecondColumnOffset = 275;
    public const int ItemInfoListItemIndent = 20;
    public const string TextIconsLineHeightString = "<line-height=1.39em>";

    /// <summary>
    /// Decides both the order and the choice of lines in the enchantment and upgrade overviews: an
    /// item type that is not listed here appears in neither.
    /// </summary>
    public static readonly IReadOnlyList<ItemType> ItemTypeViewOrder =
    [
        ItemType.Helmet, ItemType.Armor, ItemType.Gloves, ItemType.Shoes, ItemType.Weapon, ItemType.Shield, ItemType.Necklace, ItemType.Ring, ItemType.Belt,
        ItemType.Talisman,
    ];

    /// <summary>
    /// Feeds the rune overview and also GetMaxAmountOfRunes, so an entry added here raises that
    /// number too.
    /// </summary>
    public static readonly IReadOnlyList<RuneAttributeType> UtilityRunesCharacterOrder =
    [
        RuneAttributeType.AdventureGoldBonus, RuneAttributeType.FindEpicChance, RuneAttributeType.BetterItemQuality,
        RuneAttributeType.AdventureXpBonus, RuneAttributeType.AdventureHealthBonus,
    ];

    public static readonly IReadOnlyList<RuneAttributeType> UtilityRunesCompanionOrder = [RuneAttributeType.AdventureHealthBonus];

    /// <summary>
    /// Listed in the rune overview after the utility runes, for characters and companions alike.
    /// </summary>
    static readonly RuneAttributeType[] resistances = [RuneAttributeType.ResistanceFire, RuneAttributeType.ResistanceIce, RuneAttributeType.ResistanceThunder];

    static string DisabledColor => "#" + ColorProvider.FontColors.Grey.ToHex();
    static string ValueColor => "#" + ColorProvider.FontColors.CharacterValueColor.ToHex();

    // ---- names

    public static string GetClassNameTextID(Class characterClass) => CLASS_NAME_ + characterClass.ToIndex();
    public static string LocalizeClassName(Class characterClass) => LocaProvider.Localize(GetClassNameTextID(characterClass));
    /// <summary>
    /// Bert has a text of his own, so his index is not used here.
    /// </summary>
    public static string GetClassInfoTextID(Class characterClass) =>
        characterClass == Class.Bert ? "warrior_info_companion_1_hint" : CLASS_INFO_ + characterClass.ToIndex();
    /// <summary>
    /// A class without an entry in ClassValues gets no icon instead of causing an error.
    /// </summary>
    public static string GetClassTextIcon(Class characterClass) => ClassValues.Get(characterClass)?.ClassTextIcon ?? "";
    public static string GetFolkNameSingularTextID(Race folk) => $"{FOLK_NAME_}{(int)folk}_singular";
    public static string GetFolkInfoTextID(Race folk) => FOLK_INFO_ + (int)folk;

    public static string LocalizeGender(Gender gender) => (int)gender switch
    {
        1 => LocaProvider.Localize("gender_male"),
        2 => LocaProvider.Localize("gender_female"),
        _ => "",
    };

    /// <summary>
    /// Only the three basic classes have a type of weapon; the others get an empty ID.
    /// GetArmorClassTypeID follows the same rule.
    /// </summary>
    public static string GetWeaponClassTypeID(Class characterClass) => characterClass switch
    {
        Class.Warrior => "weapon_type_melee",
        Class.Mage => "weapon_type_magic",
        Class.Scout => "weapon_type_ranged",
        _ => "",
    };

    public static string GetArmorClassTypeID(Class characterClass) => characterClass switch
    {
        Class.Warrior => "armor_type_heavy",
        Class.Mage => "armor_type_light",
        Class.Scout => "armor_type_medium",
        _ => "",
    };

    public static string LocalizeWeaponClassType(Class characterClass) => LocaProvider.Localize(GetWeaponClassTypeID(characterClass));
    public static string LocalizeArmorClassType(Class characterClass) => LocaProvider.Localize(GetArmorClassTypeID(characterClass));

    // ---- potions

    public static string GetPotionIcon(Potion? potion) => potion == null ? "" : GetPotionIcon(potion.Type, potion.Size);

    public static string GetPotionIcon(AttributeType type, PotionSize size)
    {
        // Comes first because the life potion has one icon for all sizes and no attribute
        // abbreviation below.
        if (type == AttributeType.Life) return TextIcons.LifePotion;
        string attribute = type switch
        {
            AttributeType.Strength => "str",
            AttributeType.Dexterity => "dex",
            AttributeType.Intelligence => "int",
            AttributeType.Constitution => "con",
            AttributeType.Luck => "lck",
            _ => "",
        };
        string volume = size switch { PotionSize.Small => "small", PotionSize.Medium => "medium", PotionSize.Big => "large", _ => "" };
        // Both parts have to be known, or the tag would name a sprite with a gap. Strength and Big
        // give "symbol_potion_str_large".
        return attribute == "" || volume == "" ? "" : $"<sprite=\"symbol_potion_{attribute}_{volume}\" index=0>";
    }

    // ---- mounts

    public static string GetMountNameID(Attitude attitude, int mountIdx) => (attitude == Attitude.Evil ? MOUNT_NAME_EVIL_ : MOUNT_NAME_GOOD_) + mountIdx;
    /// <summary>
    /// Any attitude but Evil gets the good text, as with the names.
    /// </summary>
    public static string GetMountFlavorTextID(Attitude attitude, int mountIdx) => (attitude == Attitude.Evil ? MOUNT_TEXT_EVIL_ : MOUNT_TEXT_GOOD_) + mountIdx;

    public static string GetMountTooltipTitle(Attitude attitude, int mountIdx) =>
        $"{LocaProvider.Localize("mount").WithColon()} {LocaProvider.Localize(GetMountNameID(attitude, mountIdx))}";

    public static string GetMountTooltipText(Player player, bool readonlyView)
    {
        var attitude = CharacterHelper.GetAttitude(player.Character);
        // A player without a known mount has an empty tool tip.
        if (GameDataProvider.MountData.GetMount(player.MountType, attitude) is not { } mount) return "";
        string text = $"{LocaProvider.Localize(GetMountFlavorTextID(attitude, player.Mount))}\n\n{GetMountTravelDurationModifierText(mount)}";
        // The read-only view ends before the lines about the lease.
        if (readonlyView) return text;
        text += $"\n{GetMountLeasedUntilText(player)}";
        // A mount that is kept forever has no time left to count, so the line of the duration is
        // dropped.
        return player.MountDurationTo == Player.ForeverMountDuration ? text : $"{text}\n{GetMountLeaseDurationText(player)}";
    }

    /// <summary>
    /// The minus is written by hand in front of the absolute value, so a modifier of 30 and one of
    /// -30 both read as 30 percent less time.
    /// </summary>
    public static string GetMountTravelDurationModifierText(Mount mount) =>
        $"{LocaProvider.Localize("stable_travel_duration").WithColon()}{SecondColumn}"
        + $"-{Math.Abs(mount.TravelDurationModfier).ToPercentString(signed: false)}".ApplyTooltipStylePlain4();

    /// <summary>Only the own player knows it.</summary>
    public static string GetMountLeasedUntilText(Player player)
    {
        if (player is not OwnPlayer) return "";
        // ForeverMountDuration is a marker and no real point in time, so it has to be recognised
        // before the value is converted to a local date.
        bool isForever = player.MountDurationTo == Player.ForeverMountDuration;
        string end = isForever ? LocaProvider.Localize("forever")
            : TimeLocaHelper.LocalizePotionTime(player.Root.Server.ToLocalDateTime(player.MountDurationTo));
        return LocaProvider.Localize(isForever ? "mount_forever" : "mount_duration_new", SecondColumn + end.ApplyTooltipStylePlain4());
    }

    public static string GetMountLeaseDurationText(Player player) => LocaProvider.Localize("mount_rental_duration",
        SecondColumn + TimeLocaHelper.LocalizeDuration(player.MountSecondsLeft, showMinuteZeros: true).ApplyTooltipStylePlain4());

    /// <summary>
    /// The same marker is tested here, since the seconds left mean nothing for a mount without an
    /// end.
    /// </summary>
    public static string GetMountDurationText(Player player) => player.MountDurationTo == Player.ForeverMountDuration
        ? LocaProvider.Localize("forever")
        : TimeLocaHelper.GetMountOrPotionDurationText(player.MountSecondsLeft);

    static string SecondColumn => VQRichTextHelper.GetPosTag(MountTooltipSecondColumnOffset);

    // ---- overviews

    public static IReadOnlyList<RuneAttributeType> GetNonDamageNonResistanceRuneOrder(bool isCompanion) =>
        isCompanion ? UtilityRunesCompanionOrder : UtilityRunesCharacterOrder;

    /// <summary>
    /// Adds up the possible lines of the rune overview: three resistances and one damage rune make
    /// 4, a second weapon adds one, then come the utility runes. A character with one weapon has 4
    /// + 0 + 5 = 9, a companion with one weapon 4 + 0 + 1 = 5.
    /// </summary>
    public static int GetMaxAmountOfRunes(bool hasTwoWeapons, bool isCompanion) =>
        4 + (hasTwoWeapons ? 1 : 0) + GetNonDamageNonResistanceRuneOrder(isCompanion).Count;

    public static string GetRuneOverviewTooltipText(IReadOnlyDictionary<RuneAttributeType, int> runeMapping, RuneAttributeType primaryWeaponRune,
        int primaryWeaponRuneValue, RuneAttributeType secondaryWeaponRuneType, int secondaryWeaponRuneValue, bool hasSecondWeapon, bool isCompanion)
    {
        var text = new StringBuilder(LocaProvider.Localize("active_runes_description")).Append('\n').Append(TextIconsLineHeightString);
        // A rune that is missing from the mapping counts as 0 and still gets its line, greyed out,
        // so the player sees what could be had.
        foreach (var rune in GetNonDamageNonResistanceRuneOrder(isCompanion).Concat(resistances))
            text.Append(RuneLine(rune, runeMapping.GetValueOrDefault(rune)));
        // The hands get separate lines as soon as one of them has a rune: 0 and 20 give a grey
        // left line and an active right one. If both are 0, a single grey line stands for the two.
        if (hasSecondWeapon && (primaryWeaponRuneValue >= 1 || secondaryWeaponRuneValue >= 1))
            text.Append(DamageRuneLine(primaryWeaponRune, primaryWeaponRuneValue, LocaProvider.Localize("left_hand_abbrev")))
                .Append(DamageRuneLine(secondaryWeaponRuneType, secondaryWeaponRuneValue, LocaProvider.Localize("right_hand_abbrev")));
        else text.Append(DamageRuneLine(primaryWeaponRune, primaryWeaponRuneValue, ""));
        return text.ToString();
    }

    static string RuneLine(RuneAttributeType rune, int value)
    {
        string percent = value.ToPercentString(signed: false);
        // The maximum is asked for each rune, whereas damage runes share ElementalDamageMax for
        // all elements.
        string maximum = LocaProvider.Localize("rune_max_value", CharacterHelper.GetRuneMaxValues(rune).ToPercentString(signed: false));
        // A value below 1 gets no style of its own, because the entire line is greyed out
        // afterwards.
        string line = $"{AttributeLocaHelper.GetRuneAttributeBonusLine(rune, value < 1 ? percent : percent.ApplyTooltipStylePlain4())} {maximum}";
        return "\n" + (value < 1 ? line.Colorize(DisabledColor) : line);
    }

    static string DamageRuneLine(RuneAttributeType rune, int value, string suffix)
    {
        string percent = value.ToPercentString(signed: false);
        // The element is looked up only for a value of at least 1, so a hand without a damage rune
        // is never asked for one.
        if (value >= 1)
            percent = $"{LocaProvider.Localize(DungeonLocaHelper.GetElementalNameID(CharacterHelper.GetRuneElement(rune)))}, {percent}".Colorize(ValueColor);
        string maximum = LocaProvider.Localize("damage_rune_max_value", CharacterHelper.ElementalDamageMax.ToPercentString(signed: false));
        string label = $"{LocaProvider.Localize("damage_bonus")} {suffix}".WithColon();
        string line = $"{AttributeLocaHelper.GetRuneTextIconString((int)rune)}{label} {percent} {maximum}";
        return "\n" + (value < 1 ? line.Colorize(DisabledColor) : line);
    }

    public static string GetEnchantmentOverviewTooltipText(IReadOnlyDictionary<ItemType, bool> enchantedMapping, bool isCompanion)
    {
        var text = new StringBuilder(LocaProvider.Localize("active_enchantments_description", "1")).Append('\n');
        foreach (var type in ItemTypeViewOrder)
        {
            // A type missing from the mapping gets no line at all, while one that is present but
            // not enchanted is shown in grey. For companions, types that they can not have
            // enchanted are left out as well.
            if (!enchantedMapping.TryGetValue(type, out bool enchanted) || (isCompanion && !type.CanBeEnchantedForCompanions())) continue;
            string name = LocaProvider.Localize(WitchLocaHelper.GetEnchantmentNameID(type.ToEnchantmentType()));
            text.Append(ListItem($"{name} ({ItemTypeName(type)})", enchanted));
        }
        return text.ToString();
    }

    /// <param name="upgradeMapping">The levels of each type; two for a second weapon.</param>
    public static string GetUpgradeOverviewTooltipText(IReadOnlyDictionary<ItemType, List<int>> upgradeMapping, int maxUpgradeLevel)
    {
        var text = new StringBuilder(LocaProvider.Localize("active_improvements_description", maxUpgradeLevel.ToNumberString())).Append('\n');
        foreach (var type in ItemTypeViewOrder)
        {
            // An empty list is treated like a missing type, which also keeps the access to the
            // first level within range.
            if (!upgradeMapping.TryGetValue(type, out var levels) || levels.Count == 0) continue;
            // The hand is named only if there is a second level, so a single weapon stands without
            // an addition. The first level belongs to the left hand, the second to the right.
            text.Append(Line(type, levels[0], levels.Count > 1 ? " " + LocaProvider.Localize("left_hand_abbrev") : ""));
            if (levels.Count > 1) text.Append(Line(type, levels[1], " " + LocaProvider.Localize("right_hand_abbrev")));
        }
        return text.ToString();

        // Level 0 reads "0x" and turns grey; from 1 on the number is highlighted.
        static string Line(ItemType type, int value, string suffix) =>
            ListItem($"{(ItemTypeName(type) + suffix).WithColon()} {(value < 1 ? $"{value}x" : $"{value}x".ApplyTooltipStylePlain4())}", value >= 1);
    }

    static string ItemTypeName(ItemType type) => LocaProvider.Localize(ItemLocaHelper.GetItemTypeTextID(type, singular: true));

    /// <summary>
    /// Starts with its own line break, so entries can be joined without a separator.
    /// </summary>
    static string ListItem(string text, bool active) =>
        "\n" + VQRichTextHelper.GetPosTag(ItemInfoListItemIndent) + (active ? text : text.Colorize(DisabledColor));

    // ---- classes with ways of their own

    public static string GetDamageReductionCalculation(Class characterClass)
    {
        float factor = Stats.GetDamageReductionFactor(characterClass);
        string armor = LocaProvider.Localize("armor");
        // Factors within 0.01 of 1 count as 1 and are not shown: 1.005 gives just the word for
        // armor, 1.25 gives armor * 1.25. The tolerance avoids comparing floats for equality.
        return Math.Abs(factor - 1) > 0.01f ? $"{armor} * {factor.ToNumberStringOptionalDecimals().ApplyTooltipStylePlain4()}" : armor;
    }

    /// <summary>
    /// Uses the same text as the usual damage tool tip, but passes a sum in brackets as the factor.
    /// With a class factor of 1.5 and a dive factor of 0.25 it reads "(1.5 + 0.25) *". The dive
    /// factor may show three decimals.
    /// </summary>
    public static string GetDruidDamageWithDiveAttack(float diveAttackDamageFactor)
    {
        string factor = Stats.GetWeaponDamageFactor(Class.Druid).ToNumberStringOptionalDecimals();
        return LocaProvider.Localize("damage_attribute_explanation_new_new", LocaProvider.Localize("attribute_3").ApplyTooltipStylePlain4(),
            $" ({factor} + {diveAttackDamageFactor.ToNumberStringOptionalDecimals("0.###")}) *".ApplyTooltipStylePlain4());
    }

    public static string GetDruidEagleDiveDamage(IStats stats, float diveAttackDamageFactor)
    {
        // Worked out once, so that both ends of the range use the same factor and the same portal
        // bonus of the guild.
        float factor = CalculatedStats.GetDamageFactor(stats, Class.Druid, isDiveAttack: true, diveAttackDamageFactor);
        int min = Damage(stats.DamageMin);
        int max = Damage(stats.DamageMax);
        return $" ({min.ToNumberString()}-{max.ToNumberString()})";
        int Damage(int value) => CalculatedStats.CalculateDamageValue(value, factor, stats.GuildPortalBonus);
    }

    public static string GetBearCriticalHitChance(long luck, long level, int maxCritChanceRage, int bonus)
    {
        // The bonus goes into the calculation together with the raised maximum and is also shown
        // on a line of its own, so the player sees both the part and the result.
        string chance = CalculatedStats.GetCriticalHitChance(luck, level, maxCritChanceRage, bonus).ToPercentString(signed: false);
        return LocaProvider.Localize("crit_attribute_explanation_short", LocaProvider.Localize("attribute_5")) + "</color><br>+ "
            + bonus.ToPercentString(signed: false).ApplyTooltipStylePlain4() + "<br><br>" + chance.ApplyTooltipStylePlain4()
            + $" ({LocaProvider.Localize("max", maxCritChanceRage.ToPercentString(signed: false).ApplyTooltipStylePlain4())})";
    }

    /// <summary>
    /// Starts from the 100 percent of a normal hit and lists what is added to it. The rage bonus
    /// has neither icon nor name, only its percentage, and disappears at 0 like the other bonuses.
    /// </summary>
    public static string GetBearCriticalDamage(GameModel model, IAttributeHolder holder, int critDamageRage) =>
        $"= {100.ToPercentString(signed: false)}" + AttributeLocaHelper.GetCriticalBoniTexts(model, holder, isPet: false)
        + AttributeLocaHelper.SecondaryBonus(" ", "", critDamageRage);
}
