/*
 * Builds rich text from localized texts, icons and the figures of Stats and CalculatedStats. The
 * Append methods write a line to a StringBuilder that the caller owns, while the Get methods
 * return a text ID, a whole tool tip or a piece of one. OnLocaChanged has to run first, because
 * the names of the primary bonuses and the column behind them come from static fields that it
 * fills. IsPortrait is asked anew for each of those lines, so a change of layout counts from the
 * next text on. Bonuses of zero leave no line, so callers can pass them in unchecked.
 */
using System.Text;

namespace KestroGames.Varnquist.Loca;

/// <summary>Tool tips of attributes and of the figures that follow from them. Values stand in a column behind the longest label.</summary>
public static class AttributeLocaHelper
{
    /// <summary>
    /// For the bonus lines this is the least distance; BonusOffset moves the column further right
    /// when a label is long.
    /// </summary>
    public const int PrimaryStatBonusPos = 300;
    public const int SecondaryStatBonusPos = 20;
    public const int AssassinDamageValuesPos = 360;

    const string RuneLineHeight = "<line-height=1.39em>";
    const string LineHeightEnd = "</line-height>";
    /// <summary>
    /// Bard and Assassin get the format with a third decimal, the other classes the one with two.
    /// </summary>
    const string DamageMultiplierFormat = "0.##", FineDamageMultiplierFormat = "0.###";

    /// <summary>
    /// Kept between calls so that a bonus line needs no lookup; stale after a change of language
    /// until OnLocaChanged runs.
    /// </summary>
    static string equipmentBonusLocalized = "", classBonusLocalized = "", potionBonusLocalized = "", petBonusLocalized = "";
    /// <summary>
    /// Counted in characters, not in width. BonusOffset takes 20 units for each, or 30 in portrait,
    /// but at least 300 or 600. A longest label of 24 characters puts the values at 480 or 720, one
    /// of 10 at 300 or 600.
    /// </summary>
    static int longestBonus;

    /// <summary>Whether the columns of tool tips have to suit the upright layout.</summary>
    public static Func<bool> IsPortrait { get; set; } = () => false;

    /// <summary>Behind the longest label. The layout may be chosen after the language.</summary>
    static string BonusOffset =>
        $"<pos={(IsPortrait() ? Math.Max(2 * PrimaryStatBonusPos, 30 * longestBonus) : Math.Max(PrimaryStatBonusPos, 20 * longestBonus))}>";

    /// <summary>On every change of the language, and once before the first tool tip.</summary>
    public static void OnLocaChanged()
    {
        equipmentBonusLocalized = LocaProvider.Localize("equipment");
        classBonusLocalized = LocaProvider.Localize("class_bonus");
        potionBonusLocalized = LocaProvider.Localize("potion_bonus");
        petBonusLocalized = LocaProvider.Localize("pet_bonus");
        // Has to follow the four lookups, since it measures their results.
        longestBonus = new[] { equipmentBonusLocalized, classBonusLocalized, potionBonusLocalized, petBonusLocalized }.Max(label => label.Length);
    }

    // ---- names

    public static string GetAttributeTextID(AttributeType type) =>
        type is >= AttributeType.Strength and <= AttributeType.Luck ? "attribute_" + ((int)type + 1) : "";

    /// <summary>
    /// Relies on Strength to Luck being neighbours in the enum, as GetAttributeTextID tests a range
    /// and adds 1 to the number: a value of 3 gives "attribute_4". Types outside the range have an
    /// empty ID.
    /// </summary>
    public static string GetAttributeText(AttributeType type) => LocaProvider.Localize(GetAttributeTextID(type));
    public static string GetMainAttributeTextID(Player player) => GetAttributeTextID(player.Character.MainAttribute);
    public static string GetAttributeTitleText(AttributeType type) => LocaProvider.Localize("attribute_title", GetAttributeText(type));

    /// <summary>
    /// Only Strength, Dexterity and Intelligence differ between main and defence attribute.
    /// Constitution and Luck have one text each, whatever the flag says.
    /// </summary>
    public static string GetAttributeDescription(AttributeType type, bool isMainAttribute) => type switch
    {
        AttributeType.Strength or AttributeType.Dexterity or AttributeType.Intelligence => isMainAttribute
            ? LocaProvider.Localize("main_attribute_description")
            : LocaProvider.Localize("defense_attribute_description", GetAttributeText(type)),
        AttributeType.Constitution or AttributeType.Luck => LocaProvider.Localize("attribute_explanation_" + ((int)type + 1)),
        _ => "",
    };

    public static void SetAttributeTooltipTitle(ToolTip toolTip, AttributeType type)
    {
        toolTip.Type = ToolTipType.Header;
        // HeaderTextID receives a finished title here, not an ID to look up, so the tool tip has
        // to take it as text.
        toolTip.UseTextHeader = true;
        toolTip.HeaderTextID = GetAttributeTitleText(type);
    }

    /// <summary>
    /// The main attribute is tested before the switch, so Strength reads "damage" for a character
    /// that fights with it and "attribute_result_1" for the others.
    /// </summary>
    public static string GetSecondaryStatLabelID(AttributeType type, AttributeType mainAttribute) => type == mainAttribute ? "damage" : type switch
    {
        AttributeType.Strength => "attribute_result_1",
        AttributeType.Dexterity => "attribute_result_2",
        AttributeType.Intelligence => "attribute_result_3",
        AttributeType.Constitution => "life",
        AttributeType.Luck => "crit",
        _ => "",
    };

    // ---- lines of an attribute's tool tip

    public static void AppendAttributeBasisLine(StringBuilder text, long value, bool lesserIndent = false) =>
        text.Append("\n\n").Append(LocaProvider.Localize("basis")).Append(VQRichTextHelper.GetPosTag(lesserIndent ? 260 : PrimaryStatBonusPos))
            .Append(value.ToNumberString().ApplyTooltipStylePlain4());

    public static void AppendAttributeEquipmentBonus(StringBuilder text, long value) =>
        AppendOptionalPrimaryStatBonus(text, TextIcons.EquipmentBonus, equipmentBonusLocalized, value);

    public static void AppendAttributeClassBonus(StringBuilder text, long value, Class characterClass) =>
        AppendOptionalPrimaryStatBonus(text, CharacterLocaHelper.GetClassTextIcon(characterClass), classBonusLocalized, value);

    public static void AppendAttributePotionBonus(StringBuilder text, long value, Potion? potion) =>
        AppendOptionalPrimaryStatBonus(text, CharacterLocaHelper.GetPotionIcon(potion), potionBonusLocalized, value);

    public static void AppendAttributePetsBonus(StringBuilder text, long value) =>
        AppendOptionalPrimaryStatBonus(text, TextIcons.PetBonus, petBonusLocalized, value);

    public static void AppendOptionalPrimaryStatBonus(StringBuilder text, string icon, string bonusName, long value)
    {
        // The line break belongs to the line itself, so a skipped bonus leaves no gap.
        if (value != 0) text.Append("\n+").Append(icon).Append(bonusName).Append(BonusOffset).Append(value.ToNumberString().ApplyTooltipStylePlain4());
    }

    /// <summary>Empty for a bonus of nothing.</summary>
    public static string SecondaryBonus(string icon, string bonusName, long value) =>
        value == 0 ? "" : RuneLineHeight + "\n" + VQRichTextHelper.GetPosTag(SecondaryStatBonusPos)
            + $"+{icon}{((int)value).ToPercentString(signed: false)} {bonusName}".ApplyTooltipStylePlain4() + LineHeightEnd;

    /// <summary>
    /// The scope is a text ID as well, such as "guild" or "dungeons", and is put in brackets behind
    /// the common name.
    /// </summary>
    static string PortalBonusName(string scopeID) => $"{LocaProvider.Localize("portal_bonus")} ({LocaProvider.Localize(scopeID)})";

    // ---- tool tips of what the attributes lead to

    /// <param name="damageRanges">Of the left hand, then of the right.</param>
    public static string GetDamageTooltipText(AttributeType type, Class characterClass, IAttributeHolder? holder,
        IReadOnlyList<(int Min, int Max)> damageRanges, long guildPortalBonus)
    {
        var text = new StringBuilder();
        // A class with two weapons needs two entries in damageRanges. For other classes the list
        // is not read, because their text starts with the explanation.
        bool twoWeapons = characterClass.HasTwoWeapons();
        if (twoWeapons)
        {
            AppendHand("damage_left", "left_hand", damageRanges[0]);
            AppendHand("damage_right", "right_hand", damageRanges[1]);
            text.Append('\n');
        }
        float factor = Stats.GetWeaponDamageFactor(characterClass);
        string format = characterClass is Class.Bard or Class.Assassin ? FineDamageMultiplierFormat : DamageMultiplierFormat;
        // A factor of 1 is left out of the formula. Any other is passed with a leading space and a
        // trailing asterisk, so that it fits in front of what the text multiplies.
        text.Append(LocaProvider.Localize(twoWeapons ? "damage_attribute_explanation_assassin_new_new" : "damage_attribute_explanation_new_new",
            GetAttributeText(type).ApplyTooltipStylePlain4(),
            factor == 1 ? "" : $" {factor.ToNumberStringOptionalDecimals(format).ApplyTooltipStylePlain4()} *"));
        text.Append(SecondaryBonus(TextIcons.GuildPortalBonus, PortalBonusName("guild"), guildPortalBonus));
        // A character without damage runes yields an empty string, and then neither the line
        // height nor the break is added.
        if (holder != null && GetDamageRuneText(holder, characterClass) is { Length: > 0 } runes) text.Append(RuneLineHeight).Append('\n').Append(runes);
        return text.ToString();

        void AppendHand(string damageID, string handID, (int Min, int Max) range) =>
            text.Append(LocaProvider.Localize(damageID)).Append(" (").Append(LocaProvider.Localize(handID)).Append(')')
                .Append(VQRichTextHelper.GetPosTag(AssassinDamageValuesPos)).Append(GetDamageRangeString(range).ApplyTooltipStylePlain4()).Append('\n');
    }

    public static string GetDamageRangeString((int Min, int Max) range, bool inParentheses = false)
    {
        string text = $"{range.Min.ToNumberString()} - {range.Max.ToNumberString()}";
        return inParentheses ? $"({text})" : text;
    }

    /// <summary>A weapon carries one rune of damage; the hands are told apart only where both hold one.</summary>
    static string GetDamageRuneText(IAttributeHolder holder, Class characterClass)
    {
        bool twoWeapons = characterClass.HasTwoWeapons();
        // The second hand is asked only for classes with two weapons.
        return HandLine(false, "left_hand") + (twoWeapons ? HandLine(true, "right_hand") : "");

        string HandLine(bool secondary, string handID)
        {
            foreach (var rune in CharacterHelper.ElementalDamageRunes)
            {
                long bonus = holder.GetDamageRuneBonus(rune, secondary);
                // The first element with a positive bonus ends the search, so a hand adds at most
                // one line, and the order of ElementalDamageRunes decides if several would match.
                if (bonus <= 0) continue;
                string line = GetRuneAttributeBonusLine(rune, ((int)bonus).ToPercentString(signed: false));
                // The hand is named whenever the class has two weapons, even if the other hand has
                // no rune.
                return "\n" + (twoWeapons ? $"{line} ({LocaProvider.Localize(handID)})" : line).ApplyTooltipStylePlain4();
            }
            return "";
        }
    }

    /// <summary>
    /// Three optional lines follow the explanation: potion, portal and rune. No potion counts as a
    /// power of 0, so its line disappears like the others at 0.
    /// </summary>
    public static string GetHitPointsTooltipText(Class characterClass, Potion? potion, long playerPortalBonus, long healthRuneBonus) =>
        LocaProvider.Localize("life_attribute_explanation", LocaProvider.Localize("attribute_4"),
            CalculatedStats.GetLifeAttributeFactor(characterClass).ToNumberStringOptionalDecimals().ApplyTooltipStylePlain4())
        + SecondaryBonus(CharacterLocaHelper.GetPotionIcon(potion), LocaProvider.Localize("potion_bonus"), potion?.Power ?? 0)
        + SecondaryBonus(TextIcons.SinglePortalBonus, PortalBonusName("dungeons"), playerPortalBonus)
        + SecondaryBonus(GetRuneTextIconString((int)RuneAttributeType.AdventureHealthBonus), LocaProvider.Localize("rune_bonus"), healthRuneBonus);

    public static string GetCriticalHitTooltipText(GameModel model, IAttributeHolder? holder, bool isPet) =>
        LocaProvider.Localize("crit_attribute_explanation_new", LocaProvider.Localize("attribute_5")) + GetCriticalBoniTexts(model, holder, isPet);

    /// <summary>
    /// Kept apart from the explanation because CharacterLocaHelper.GetBearCriticalDamage puts the
    /// same two lines behind its own base value.
    /// </summary>
    public static string GetCriticalBoniTexts(GameModel model, IAttributeHolder? holder, bool isPet) =>
        SecondaryBonus(TextIcons.GladiatorBonus, LocaProvider.Localize("gladiator_bonus"), CalculatedStats.GetCriticalHitGladiatorBonus(model, holder, isPet))
        + SecondaryBonus(TextIcons.Enchantment, $"{LocaProvider.Localize("enchantment_bonus")} ({LocaProvider.Localize("enchantment_name_11")})",
            CalculatedStats.GetCriticalHitEnchantmentBonus(holder));

    public static string GetDamageReductionTooltipText(Class characterClass, IAttributeHolder? holder)
    {
        string text = LocaProvider.Localize("damage_reduction_explanation", CharacterLocaHelper.GetDamageReductionCalculation(characterClass),
            CalculatedStats.GetDamageReductionMax(characterClass).ToPercentString(signed: false).ApplyTooltipStylePlain4());
        // Without a holder or resistance runes the tool tip ends after the formula and the
        // maximum.
        if (holder == null || !holder.TryGetElementalResistanceRuneValues(out var runes) || runes == null) return text;
        // Resistances below 1 percent are left out; the others keep the order in which the mapping
        // yields them.
        string lines = string.Concat(runes.Where(r => r.Value >= 1)
            .Select(r => "\n" + GetRuneAttributeBonusLine(r.Key, r.Value.ToPercentString(signed: false))));
        return $"{text}\n{RuneLineHeight}\n{LocaProvider.Localize("damage_reduction_elemental_resistance")}{lines.ApplyTooltipStylePlain4()}";
    }

    // ---- runes

    public static string GetRuneTextIconString(int runeType) =>
        runeType == 0 ? TextIcons.IconRune : string.Create(CultureInfo.InvariantCulture, $"<sprite=\"symbol_rune{runeType}\" index=\"0\">");

    /// <summary>
    /// The text ID is built from the rune's number and ends in "_new", except for
    /// BetterItemQuality, whose ID has no ending. A new rune type needs a text that follows this
    /// pattern.
    /// </summary>
    public static string GetRuneAttributeBonusLine(RuneAttributeType runeType, string bonusText) =>
        GetRuneTextIconString((int)runeType)
        + LocaProvider.Localize($"attribute_line_rune_{(int)runeType}{(runeType == RuneAttributeType.BetterItemQuality ? "" : "_new")}", bonusText);

    public static string GetRuneValueText(RuneAttributeType runeType, int bonus, bool signed) => bonus.ToPercentString(signed);

    static void Forget()
    {
        equipmentBonusLocalized = classBonusLocalized = potionBonusLocalized = petBonusLocalized = "";
        longestBonus = 0;
        IsPortrait = () => false;
    }
}
