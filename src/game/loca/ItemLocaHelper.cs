/*
 * Turns items into text IDs and rich-text fragments for names, attributes, comparisons, sell
 * prices, potions, gems, fruits and slot errors. A tool tip is pieced together:
 * CalculateAttributeValues fills arrays that the caller owns, and ImproveSuffix, SocketSuffix and
 * CompareSuffix turn single numbers into text to stand after a base value. The number -1 marks a
 * missing special attribute in both the calculation and the comparison. No item data is kept
 * between calls; language, colours and screen orientation are read from static providers. Where
 * there is nothing to show, the suffix methods return an empty string, which can be appended
 * without a check.
 */
using System.Text;

namespace KestroGames.Varnquist.Loca;

/// <summary>Names items and writes the parts of their tool tips that depend on their numbers.</summary>
public static class ItemLocaHelper
{
    const int AttributeCount = 5;
    const int MostWithSuffix = 49;
    const float UpgradeFactor = 1.03f;
    const ItemType FruitType = ItemType.Egg;

    /// <summary>In the order of the fruits' pictures.</summary>
    static readonly (string PluralID, int Potion, int Attribute)[] fruits =
    [
        ("fruit_blackberry_plural", 14, 4), ("fruit_lemon_plural", 12, 2), ("fruit_apple_plural", 13, 3), ("fruit_strawberry_plural", 15, 5),
        ("fruit_plum_plural", 11, 1),
    ];

    static VQFontColorConstants Colors => ColorProvider.FontColors;

    // ---- names

    public static string GetItemTypeTextID(ItemType type, bool singular) =>
        type is >= ItemType.Weapon and <= ItemType.Talisman ? $"item_type_{(int)type:00}{(singular ? "_singular" : "")}" : "";

    /// <summary>Pictures from number 51 on carry the warrior's name where the class has none of its own.</summary>
    public static string ItemNameTextID(ItemIdentifier item)
    {
        // Type 3, class 2 and picture 7 give "item_type_03_class_2_pic_007". Types after Belt get
        // no class part, so for them the warrior's ID equals the item's own.
        string id = NameID(item.Class);
        // The lookup for a missing text is made just for pictures from 51 on; a lower picture
        // keeps its class's ID even if no text exists for it.
        return item.Index >= 51 && item.Class != Class.Warrior && !LocaProvider.HasLoca(id) ? NameID(Class.Warrior) : id;

        string NameID(Class characterClass) => string.Create(CultureInfo.InvariantCulture,
            $"item_type_{(int)item.Type:00}{(item.Type <= ItemType.Belt ? $"_class_{(int)characterClass}" : "")}_pic_{item.Index:000}");
    }

    /// <summary>Ordinary equipment is named after its strongest attribute.</summary>
    public static string GetSuffixTextID(Item item)
    {
        // Leaves out whatever lies beyond the equipment types, and pictures from 50 on, before any
        // attribute is read.
        if (item.Type > ItemType.Talisman || item.Index > MostWithSuffix) return ItemLocaConstants.ITEM_NAME_NO_SUFFIX;
        int type = 0, value = 0;
        // Because the comparison is strict and starts from zero, the first of two equal attributes
        // wins and values of zero or less are ignored. Combined types such as 21 to 23 do not
        // count.
        for (int i = 0; i < item.AttributeTypes.Length; i++)
            if (item.AttributeTypes[i] is >= 1 and <= 6 && item.AttributeValues[i] > value)
            {
                type = item.AttributeTypes[i];
                value = item.AttributeValues[i];
            }
        // The arms are tried from the top, so each one takes what the higher ones left: 25 and
        // more is level 5, 16 to 24 level 4, 11 to 15 level 3, 6 to 10 level 2, 3 to 5 level 1.
        // Type 2 with value 12 gives "item_name_suffix_2_level_3".
        int level = value switch { > 24 => 5, > 15 => 4, > 10 => 3, > 5 => 2, > 2 => 1, _ => 0 };
        return type == 0 ? ItemLocaConstants.ITEM_NAME_NO_SUFFIX : $"item_name_suffix_{type}_level_{level}";
    }

    // ---- attributes

    /// <summary>Divides each attribute into what the item gives by itself, through its upgrades and through its gem.</summary>
    /// <param name="specialAttribute">Damage or armour; -1 without.</param>
    public static void CalculateAttributeValues(Item item, Class ownedByClass, GameModel? model, out int specialAttribute,
        int[] regularAttributes, int[] regularAttributesImprove, int[] regularAttributesSocket)
    {
        // Shields report their minimum even when it is zero; other pieces that are not weapons
        // need a minimum above zero, or they get -1 and count as having no such value.
        specialAttribute = item.Type switch
        {
            ItemType.Shield => item.MinDamage,
            ItemType.Weapon => item.AverageDamage,
            _ => item.MinDamage > 0 ? item.MinDamage : -1,
        };
        for (int i = 0; i < item.AttributeTypes.Length; i++)
            for (int j = 0; j < AttributeCount; j++)
            {
                // Types count from 1 but j from 0: type 2 fills index 1 alone, type 6 fills all
                // five, and type 22 fills indexes 1, 3 and 4.
                if (item.AttributeValues[i] == 0 || !Covers(item.AttributeTypes[i], j)) continue;
                // Adds to what the array already holds, so the caller must pass regularAttributes
                // zeroed and with room for five entries.
                int upgraded = regularAttributes[j] + item.AttributeValues[i];
                int plain = upgraded;
                // The stored value includes the upgrades, so they are taken out again level by
                // level, rounding each time. With value 100 and level 2, 100 becomes 97 and then
                // 94, which leaves 6 as the share of the upgrades. A single division by the whole
                // factor could round differently.
                for (int level = 0; level < item.UpgradeLevel; level++) plain = (int)MathF.Round(plain / UpgradeFactor);
                regularAttributes[j] = plain;
                regularAttributesImprove[j] = upgraded - plain;
            }
        AddGem(item, ownedByClass, model, regularAttributesSocket);
    }

    /// <summary>Single attributes are numbered from 1; 6 is all of them, 21 to 23 a main attribute with constitution and luck.</summary>
    static bool Covers(int attributeType, int attribute) =>
        attributeType == attribute + 1 || attributeType == 6 || (attributeType == attribute + 21 && attribute < 3)
            || (attributeType is 21 or 22 or 23 && attribute >= 3);

    /// <summary>
    /// Writes the gem's share into the caller's array and leaves the other entries as they were, so
    /// the array should arrive zeroed.
    /// </summary>
    static void AddGem(Item item, Class ownedByClass, GameModel? model, int[] socket)
    {
        const int All = 5, Legendary = 6;
        // Values below 10 add nothing, which covers an item without a gem as well.
        if (item.Socket < 10) return;
        // The last digit picks the kind: 0 to 4 is an index into the array, 5 fills it whole, 6
        // sets constitution and the main attribute. So 23 gives index 3, while 7 to 9 write
        // nothing into an array of five.
        int gem = item.Socket % 10;
        if (gem == All) Array.Fill(socket, item.SocketPower);
        else if (gem == Legendary)
        {
            socket[(int)AttributeType.Constitution] = item.SocketPower;
            // A main attribute outside Strength to Luck fails the pattern, and then constitution
            // alone is set. This also keeps an unfitting number from being used as an index.
            if (ItemHelper.GetMainAttribute(item, model, ownedByClass) is >= AttributeType.Strength and <= AttributeType.Luck and var main)
                socket[(int)main] = item.SocketPower;
        }
        else if (gem < socket.Length) socket[gem] = item.SocketPower;
    }

    /// <summary>
    /// The leading space belongs to the result, so a caller can append it directly to the value,
    /// and an improvement below 1 leaves no trace.
    /// </summary>
    public static string ImproveSuffix(int improveValue) => improveValue < 1 ? "" : $" +{improveValue.ToNumberString()}".Colorize(Colors.BlacksmithUpgrade);

    /// <summary>
    /// The "x2" is only a label beside the number; socketValue itself is printed as it was passed
    /// in.
    /// </summary>
    public static string SocketSuffix(int socketValue, int socketType, GameModel model, Item item, Class equippedClass, bool viewAsCompanion) =>
        socketValue < 1 ? "" : $" +{socketValue.ToNumberString()}{(ShowWeaponGemBoostInfo(model, item, equippedClass, viewAsCompanion) ? "x2" : "")}"
            .Colorize(VQFontColorConstants.SetColorForGem(socketType));

    public static bool ShowWeaponGemBoostInfo(GameModel model, Item item, Class equippedClass, bool viewAsCompanion) =>
        ItemHelper.GetGemBoostFactor(item, equippedClass, model, viewAsCompanion) != 1;

    // ---- comparison

    public static (int First, int Step) GetItemTooltipColumnOffset(bool useWeaponOffset, bool hasGemAndAttrUpgrade)
    {
        // Leaves room for the text before the first column. A weapon with both gem and upgrades
        // starts at 345 + 125 + 100 = 570; in portrait that is stretched to 940.5 and rounded up
        // to 941.
        int first = 345 + (useWeaponOffset ? 125 : 0) + (hasGemAndAttrUpgrade ? 100 : 0);
        return AttributeLocaHelper.IsPortrait() ? ((int)MathF.Ceiling(first * 1.65f), 141) : (first, 85);
    }

    /// <summary>For each other item its value and the difference, in columns.</summary>
    public static string CompareSuffix(Item? item, IReadOnlyList<Item>? compareWith, int itemValue, IReadOnlyList<int> compareWithValue, string suffix)
    {
        if (item == null || compareWith == null || compareWith.Count == 0) return "";
        // The first compared item alone decides on the weapon offset, so the list is expected to
        // hold items of one kind.
        var (position, step) = GetItemTooltipColumnOffset(compareWith[0].Type == ItemType.Weapon, item.HasGem && item.UpgradeLevel > 0);
        var text = new StringBuilder();
        foreach (int other in compareWithValue)
        {
            // Neither side has the value, as CalculateAttributeValues reports it with -1, so no
            // text is written and the position stays where it is.
            if (itemValue == -1 && other == -1) continue;
            int difference = itemValue - other;
            // The difference is this item minus the other: 120 against 100 shows "+20" in green. A
            // negative number brings its own minus sign, so only the green case adds a sign.
            string shown = difference == 0 ? "-"
                : difference < 0 ? (difference.ToNumberString() + suffix).MakeRed()
                : $"+{difference.ToNumberString()}{suffix}".MakeGreen();
            text.Append($"<pos={position}><color=#A9A9A9>{other.ToNumberString()}{suffix}</color><pos={position + step}>{shown}");
            // Each compared item takes two columns, its value and the difference. Starting at 345
            // with step 85, they stand at 345 and 430, and the next item begins at 515.
            position += 2 * step;
        }
        return text.ToString();
    }

    // ---- prices

    public static string GetSellValueString(Item item, int factor = 1)
    {
        // The factor multiplies the coins alone; mushrooms, metal and arcane are shown as they
        // come for one item.
        var materials = PriceCalculations.GetArcaneMetalSellPrice(item);
        string[] parts =
        [
            item.Coins > 0 ? ResourceLocaHelper.LocalizeCoinsIconFirst(item.Coins * factor) : "",
            ResourceLocaHelper.LocalizeMushrooms(item.Mushrooms),
            ResourceLocaHelper.LocalizeMetal(materials.Metal, showZero: false),
            ResourceLocaHelper.LocalizeArcane(materials.Arcane, showZero: false),
        ];
        // Empty parts are dropped before joining, so no stray comma appears. NoBreak is applied to
        // each part, which leaves the commas between them as places to wrap.
        string shown = string.Join(", ", parts.Where(p => p != "").Select(StringExtensions.NoBreak));
        return shown == "" ? "" : $" ({shown})";
    }

    // ---- potions and gems

    public static string GetPotionAttributeNameTextID(AttributeType type) => type == AttributeType.Life ? "life" : AttributeLocaHelper.GetAttributeTextID(type);

    public static string GetEquippedPotionDescriptionText(GameModel gameModel, Potion potion, bool isOwnPlayer)
    {
        string name = LocaProvider.Localize(GetPotionAttributeNameTextID(potion.Type));
        string power = potion.Power.ToPercentString().ApplyTooltipStylePlain4();
        // The potion's time is converted from the server's clock to local time first. Just the own
        // player's text uses the result; the text for others has no end time.
        string end = TimeLocaHelper.LocalizePotionTime(gameModel.Server.ToLocalDateTime(potion.Time)).ApplyTooltipStylePlain4();
        return LocaProvider.Localize("exp_potion") + "\n\n"
            + (isOwnPlayer
                ? LocaProvider.Localize("potion_summary_tooltip", name, power, end)
                : LocaProvider.Localize("potion_summary_tooltip_other", name, power));
    }

    public static void AppendPotionLines(StringBuilder text, Item item)
    {
        text.Append(LocaProvider.Localize("exp_potion")).Append("\n\n");
        AppendPotionTypeAttributeLines(text, item);
    }

    public static void AppendPotionTypeAttributeLines(StringBuilder text, Item item)
    {
        const int DurationHours = 11, Life = 12;
        for (int i = 0; i < item.AttributeTypes.Length; i++)
        {
            int type = item.AttributeTypes[i];
            int value = item.AttributeValues[i];
            // Unused slots are skipped before anything is appended, so they leave no blank line
            // either.
            if (type <= 0 || value == 0) continue;
            if (type is (>= 1 and <= AttributeCount) or Life)
                text.Append(LocaProvider.Localize(type == Life ? "life" : "attribute_" + type)).Append(VQRichTextHelper.GetPosTag(280))
                    .Append(value.ToPercentString().ApplyTooltipStylePlain4());
            else if (type == DurationHours)
            {
                // The duration is stored in hours and whole days are shown: 72 gives 3, and 36
                // gives 1 because the division drops the rest.
                int days = value / 24;
                text.Append(LocaProvider.Localize("potion_duration",
                    LocaProvider.Localize(TimeLocaHelper.GetDaysLongID(days), days.ToNumberString()).ApplyTooltipStylePlain4()));
            }
            else text.Append(LocaProvider.Localize("attribute_line_potion_" + type, value.ToNumberString()));
            text.Append('\n');
        }
    }

    public static void GetGemDescription(StringBuilder text, GameModel model, Item item)
    {
        const int All = 5, Legendary = 6;
        text.Append(LocaProvider.Localize("gem_description")).Append("\n\n");
        // As with sockets, the last digit is the kind of gem: picture 13 gives 3 and so the text
        // "attribute_4", since the text IDs count from 1.
        int gem = (int)(item.Index % 10);
        // The heading has already been appended at this point, so these cases show the general
        // description without a bonus.
        if (item.Socket != 0 || item.SocketPower < 1 || gem > Legendary) return;
        string tab = AttributeLocaHelper.IsPortrait() ? "<pos=300>" : "<pos=200>";
        string power = item.SocketPower.ToNumberString().Colorize(VQFontColorConstants.SetColorForGem(gem + 1));
        if (gem == Legendary)
            text.Append(LocaProvider.Localize("attribute_4")).Append(tab).Append(power).Append('\n')
                .Append(LocaProvider.Localize(AttributeLocaHelper.GetMainAttributeTextID(model.Players.Own))).Append(tab).Append(power);
        else text.Append(LocaProvider.Localize(gem == All ? "all_attributes" : "attribute_" + (gem + 1))).Append(tab).Append(power);
    }

    // ---- fruits

    public static string GetFruitPlural(ItemIdentifier item)
    {
        // An index outside the table, negative ones included, yields a default tuple whose
        // PluralID is null, so the pattern fails and the error is logged instead of an exception
        // being thrown. The item's type is not checked here.
        if (fruits.ElementAtOrDefault((int)item.Index - Item.FirstFruit).PluralID is { } plural) return plural;
        Log.Error("Unable to find matching fruit name");
        return "";
    }

    /// <summary>
    /// IsFruit has to come first, because it guards the array access. The first fruit gives
    /// "item_type_12_pic_014".
    /// </summary>
    public static string FruitIdToPotionId(ItemIdentifier item) => IsFruit(item) ? $"item_type_12_pic_0{fruits[item.Index - Item.FirstFruit].Potion}" : "";
    public static string FruitIdToAttribute(ItemIdentifier item) => IsFruit(item) ? $"attribute_{fruits[item.Index - Item.FirstFruit].Attribute}" : "";

    static bool IsFruit(ItemIdentifier item)
    {
        // Uses AttributeCount as the length of the fruits table, one fruit for each attribute; if
        // the table changes its length, this bound must change with it.
        if (item.Type == FruitType && item.Index - Item.FirstFruit is >= 0 and < AttributeCount) return true;
        Log.Error("Wrong item identifier type provided. The identifier you provided does not belong to a fruit");
        return false;
    }

    /// <summary>What floats by when an item was dropped where it cannot stay.</summary>
    public static string GetSlotErrorFloatingTextID(SlotErrorReason reason) => reason switch
    {
        SlotErrorReason.DoesNotAllowNonEquippable or SlotErrorReason.DoesNotAllowShield or SlotErrorReason.DoesNotAllowSecondaryWeapon
            or SlotErrorReason.HasToBeEquipped
            or SlotErrorReason.WitchNotEnchantableCompanionItem or SlotErrorReason.WitchNotAFruit or SlotErrorReason.SmithNoDismantleValue
            or SlotErrorReason.SmithIncompatibleRuneType => "floating_error_invalid_item",
        SlotErrorReason.CannotUseEquippedItems => "floating_error_you_cannot_sell_from_here",
        SlotErrorReason.WrongClass => "floating_error_class_cannot_use_this_item",
        SlotErrorReason.ToiletTankFull => "error_toilett_is_full_title",
        SlotErrorReason.ToiletWasUsedToday => "error_toilett_has_been_used_today_title",
        SlotErrorReason.SmithSameRuneTypeAndValue => "floating_error_same_rune",
        SlotErrorReason.ItemWashed => "floating_error_item_washed",
        SlotErrorReason.WitchUnwantedItem => "floating_error_the_witch_does_not_want_this_item_today",
        SlotErrorReason.WitchScrollLocked => "floating_error_not_yet_unlocked",
        SlotErrorReason.WitchAlreadyEnchanted => "floating_error_witch_already_enchanted",
        SlotErrorReason.SmithInsufficientDismantlePoints => "floating_error_insufficient_dismantle_points",
        SlotErrorReason.SmithItemHasNoGem => "floating_error_item_has_no_gem_long",
        SlotErrorReason.SmithFullyUpgradedAlready => "floating_error_maxed_out",
        SlotErrorReason.SmithInsufficientResources => "create_units_insufficient_resources",
        SlotErrorReason.SmithHasSocketAlready => "floating_error_has_socket_already",
        SlotErrorReason.SmithItemHasNoRune => "floating_error_item_has_no_rune",
        SlotErrorReason.SmithNotLegendaryOrEpic => "floating_error_item_not_epic_not_legendary",
        _ => "",
    };
}
