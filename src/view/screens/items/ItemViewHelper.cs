/*
 * Builds the name, description and state lines of an item's tool tip. A caller asks for them one
 * by one with the same StringBuilder; most methods return early if the item has nothing to tell,
 * and then leave contentAdded untouched. Label, which the other halves of the class use too, keeps
 * fixed texts in the shared labels dictionary. That dictionary has to be emptied by OnLocaChanged
 * when the language changes.
 */
using System.Text;

namespace KestroGames.Varnquist.View.Components;

/// <summary>The lines of an item's tool tip, and what is compared with what.</summary>
/// <remarks>Whoever writes a line sets the flag "contentAdded", so that a break follows only where something stands.</remarks>
public static partial class ItemViewHelper
{
    /// <summary>Texts without values, in the current language.</summary>
    static readonly Dictionary<string, string> labels = [];

    static VQFontColorConstants Colors => ColorProvider.FontColors;

    /// <summary>
    /// Label looks a text up once and then repeats it, so texts of the former language would stay
    /// on screen without this.
    /// </summary>
    public static void OnLocaChanged() => labels.Clear();

    /// <summary>
    /// The text ID is the whole key. A text with values in it must go through LocaProvider instead,
    /// or its first values would be shown forever.
    /// </summary>
    static string Label(string textID) => labels.TryGetValue(textID, out string? label) ? label : labels[textID] = LocaProvider.Localize(textID);

    // ---- name and description

    /// <param name="itemTextID">Of name and description.</param>
    public static string GetItemName(Item item, string itemTextID, bool isEquipment, bool tryAddQualityLevel)
    {
        // The first part of the item's text becomes the value inside the suffix text, so the inner
        // call has to come first.
        string name = LocaProvider.Localize(ItemLocaHelper.GetSuffixTextID(item), LocaProvider.Localize(itemTextID, LocaSettings.FirstPart));
        if (!isEquipment) return name;
        if (tryAddQualityLevel && item.ItemQualityLevel > 0) name += $" ({TextIcons.ItemLevel}{item.ItemQualityLevel.ToNumberString().MakeWhite()})";
        // Epic is asked before legendary and wins if both hold. Things that are not equipment have
        // left above, without colour or quality level.
        return name.Colorize(item.IsEpic ? Colors.EpicEquipmentName : item.IsLegendary ? Colors.LegendaryEquipmentName : Colors.BasicEquipmentName);
    }

    public static void GetItemDescription(StringBuilder builder, GameModel model, Item item, string itemTextID, bool isEquipment, ref bool contentAdded)
    {
        // Potion indexes from 17 on match ResourcePotionTexts in order: 17 is exp_wood, 22 is
        // exp_luckycoins. Index 16 gives position -1, for which ElementAtOrDefault returns null,
        // and the potion goes on to the general branch.
        const int HolyGrail = 4, FirstResourcePotion = 17;
        int before = builder.Length;
        if (isEquipment || item.Type == ItemType.Key) builder.Append(LocaProvider.Localize(itemTextID, LocaSettings.SecondPart).RemoveBreaks());
        else if (item.Type == ItemType.Hourglass && item.Index != HolyGrail)
            builder.Append(LocaProvider.Localize("hourglass_hint", model.Ressources.HourGlassCount.ToNumberString()));
        else if (item.IsFruit) builder.Append(Label("exp_fruits"));
        else if (item.Type == ItemType.Potion && ResourcePotionTexts.ElementAtOrDefault((int)item.Index - FirstResourcePotion) is { } resource)
            builder.Append(Label(resource));
        else if (item.Type == ItemType.Potion) ItemLocaHelper.AppendPotionLines(builder, item);
        else if (item.Type == ItemType.Gem) ItemLocaHelper.GetGemDescription(builder, model, item);
        // The length tells whether a branch really wrote something. Or-ing keeps a true that the
        // caller brought along.
        contentAdded |= builder.Length > before;
    }

    /// <summary>
    /// The position counts: a new entry in the middle would shift the texts of the potions behind
    /// it.
    /// </summary>
    static readonly string[] ResourcePotionTexts = ["exp_wood", "exp_stone", "exp_souls", "exp_arcane", "exp_metal", "exp_luckycoins"];

    /// <summary>Tells of an item that whoever is shown cannot use.</summary>
    public static void GetClassRestrictionLine(StringBuilder builder, Item item, GameModel model, Class equippedClass, ref bool contentAdded)
    {
        if (!item.Type.IsClassSpecific()) return;
        // The given class counts only while a character sheet is open and the class is known.
        // Otherwise the displayed class is asked for.
        var wearer = equippedClass == Class.None || !ICharacterSheet.Open.Any()
            ? ItemCompareHelper.GetDisplayedClass(model, CompanionType.None)
            : equippedClass;
        // Nothing is said if the class is the item's own or may use it all the same.
        if (wearer == item.Class || item.IsEquippableByClass(wearer)) return;
        // Shields have one fixed name for their kind, while the names of weapons and armour depend
        // on the item's class.
        var (label, kind) = item.Type switch
        {
            ItemType.Weapon => ("weapon_class", CharacterLocaHelper.LocalizeWeaponClassType(item.Class)),
            ItemType.Shield => ("special_equipment_class", Label("item_type_02_singular")),
            _ => ("armor_class", CharacterLocaHelper.LocalizeArmorClassType(item.Class)),
        };
        builder.Append($"{Label(label).WithColon()} {kind} - {Label("not_equipable")}");
        contentAdded = true;
    }

    // ---- what was done to the item

    public static void GetEnchantmentLine(StringBuilder builder, Item item, ref bool contentAdded)
    {
        if (!item.IsEnchanted) return;
        // The kind of enchantment follows from the item's type; the item itself adds just the
        // power, which goes into the effect text as a number.
        var type = item.Type.ToEnchantmentType();
        builder.Append($"{TextIcons.Enchantment} {Label(WitchLocaHelper.GetEnchantmentNameID(type)).WithColon()} ")
            .Append(LocaProvider.Localize(WitchLocaHelper.GetEnchantmentEffectID(type), ((int)item.EnchantmentPower).ToNumberString()));
        contentAdded = true;
    }

    public static void GetRuneLine(StringBuilder builder, Item item, ref bool contentAdded)
    {
        for (int i = 0; i < item.AttributeTypes.Length; i++)
        {
            // Runes stand among the ordinary attributes, so all entries are searched. Type and
            // value share the same index.
            if (!item.AttributeTypes[i].IsRuneAttribute()) continue;
            var rune = (RuneAttributeType)item.AttributeTypes[i];
            builder.Append(AttributeLocaHelper.GetRuneAttributeBonusLine(rune,
                AttributeLocaHelper.GetRuneValueText(rune, item.AttributeValues[i], signed: false).ApplyTooltipStylePlain4()));
            contentAdded = true;
        }
    }

    public static void GetUpgradeLine(StringBuilder builder, Item item, ref bool contentAdded)
    {
        // Level 0 writes nothing; level 3 shows as 3x, beside the highest level that the
        // blacksmith allows.
        if (item.UpgradeLevel < 1) return;
        builder.Append(TextIcons.IconItemUpgrade).Append(' ')
            .Append(LocaProvider.Localize("item_upgrade", $"{item.UpgradeLevel}x".ApplyTooltipStylePlain4(), Blacksmith.MaxUpgradeLevel.ToNumberString()));
        contentAdded = true;
    }

    public static void GetSocketLine(StringBuilder builder, GameModel model, Item item, Class equippedClass, bool viewAsCompanion, ref bool contentAdded)
    {
        if (!item.HasSocket) return;
        // Set before the branches, since an empty socket gets a line as well as a filled one.
        contentAdded = true;
        if (!item.HasGem)
        {
            builder.Append(TextIcons.GemSocket).Append(' ').Append(Label("socket_hint_empty"));
            return;
        }
        // The text ID takes three digits, the sprite below takes the plain number: socket 5 gives
        // item_type_15_pic_005 but symbol_gem5.
        string gem = LocaProvider.Localize($"item_type_15_pic_{item.Socket:000}", LocaSettings.FirstPart);
        builder.Append($"<sprite=\"symbol_gem{item.Socket}\" index=0> ")
            .Append(LocaProvider.Localize("socket_hint_used", gem).Colorize(VQFontColorConstants.SetColorForGem(item.Socket % 10 + 1)));
        if (ItemLocaHelper.ShowWeaponGemBoostInfo(model, item, equippedClass, viewAsCompanion)) builder.Append('\n').Append(Label("weapon_gem_boost_hint"));
    }

    public static void GetTagLine(StringBuilder builder, Item item, ref bool contentAdded)
    {
        if (!item.Tags.HasFlag(ItemTags.Washed)) return;
        builder.Append(TextIcons.ItemWashed).Append(' ').Append(Label("item_tag_washed"));
        contentAdded = true;
    }

    public static void GetDividerLineBlue(StringBuilder builder) => AppendDivider(builder, TextIcons.DividerBlue);
    public static void GetDividerLineOrange(StringBuilder builder) => AppendDivider(builder, TextIcons.DividerOrange);

    /// <summary>
    /// Ends with its own line break and reports no flag, so the next line can follow directly.
    /// </summary>
    static void AppendDivider(StringBuilder builder, string icon) => builder.Append("<align=\"center\">").Append(icon).Append("\n</align>");

    static void Forget() => labels.Clear();
}
