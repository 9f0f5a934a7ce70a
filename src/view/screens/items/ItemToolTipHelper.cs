/*
 * Writes the texts of item tool tips into one shared builder and hands the result to the tool tip.
 * SetItemToolTip joins description, equipment details, price and upgrade cost, and
 * SetRewardToolTip calls it with fixed choices. The methods for the witch write shorter texts:
 * what a scroll would do and cost, or why an item is refused. As the builder is shared, a text
 * must be finished before the next is begun, and on one thread. The flag contentAdded passes
 * through the parts and tells ShouldInsertLineBreak whether a line is waiting to be ended.
 */
using System.Text;

namespace KestroGames.Varnquist.View.Components;

/// <summary>Puts together the tool tips of items.</summary>
public static class ItemToolTipHelper
{
    public static readonly Vector2 MaxSizeLandscapeEquipped = new(820, 1000);
    public static readonly Vector2 MaxSizePortraitEquipped = new(1100, 880);
    public static readonly Vector2 MaxSizeLandscapeInventory = new(900, 1000);
    public static readonly Vector2 MaxSizePortraitInventory = new(1100, 780);

    /// <summary>Tool tips are made again with every refresh of a grid.</summary>
    static readonly StringBuilder builder = new();

    /// <summary>
    /// Decided at each read, so a screen that has been turned gets the other limit the next time.
    /// </summary>
    public static Vector2 MaxSizeEquipped => ScreenManager.IsPortrait ? MaxSizePortraitEquipped : MaxSizeLandscapeEquipped;
    public static Vector2 MaxSizeInventory => ScreenManager.IsPortrait ? MaxSizePortraitInventory : MaxSizeLandscapeInventory;

    /// <param name="equippedClass">Whose view of the item counts; none for that of the character shown.</param>
    /// <param name="compare">Beside the worn items, or beside <paramref name="compareWith"/>.</param>
    /// <param name="isRewardItem">Tells what it would bring, as if the player owned it.</param>
    public static void SetItemToolTip(ToolTip toolTip, GameModel model, Item item, Class equippedClass, bool showPrice, bool compare,
        Item? compareWith, bool isRewardItem, ItemEvaluationContext context)
    {
        toolTip.Enabled = item.Type != ItemType.None;
        // An empty item only switches the tool tip off; its former text stays in place unseen.
        if (!toolTip.Enabled) return;
        toolTip.Type = ToolTipType.Header;
        toolTip.UseText = true;
        toolTip.UseTextHeader = true;
        bool isEquipment = item.IsEquipment, contentAdded = false;
        string name = ItemLocaHelper.ItemNameTextID(item.Identifier);
        // Clearing drops the text of the last tool tip but keeps the builder for use again.
        builder.Clear().Append(ScreenManager.IsPortrait ? "<size=80%>" : "<size=90%>");
        ItemViewHelper.GetItemDescription(builder, model, item, name, isEquipment, ref contentAdded);
        // Ends the description here, so that the parts below can begin on a new line.
        ShouldInsertLineBreak(ref contentAdded);
        if (isEquipment) AppendEquipment(model, item, equippedClass, compare, compareWith, ref contentAdded);
        // Equipment gets this part whatever it is worth, other items only from one coin upwards.
        if (showPrice && (isEquipment || item.Coins >= 1)) AppendPrice(model, item, isEquipment, isRewardItem, ref contentAdded);
        if (context == ItemEvaluationContext.BlacksmithUpgradeItem && isEquipment) AppendUpgrade(model, item, ref contentAdded);
        // The parts end their own lines, so the last one may leave breaks behind that would show
        // as empty space at the bottom.
        toolTip.UpdateHeaderAndTextID(ItemViewHelper.GetItemName(item, name, isEquipment, tryAddQualityLevel: true), builder.ToString().TrimEnd('\n'));
        toolTip.SetDirty();
    }

    /// <summary>For what was won, or can be.</summary>
    public static void SetRewardToolTip(ToolTip toolTip, GameModel model, Item item)
    {
        toolTip.MaxSizeOverride = MaxSizeInventory;
        // With nothing given to compare with, the worn items serve for that, and only in
        // landscape. Counting as a reward makes the price part tell the yield although the item is
        // not owned yet.
        SetItemToolTip(toolTip, model, item, Class.None, showPrice: true, compare: ScreenManager.IsLandscape, compareWith: null,
            isRewardItem: true, ItemEvaluationContext.None);
    }

    static void AppendEquipment(GameModel model, Item item, Class equippedClass, bool compare, Item? compareWith, ref bool contentAdded)
    {
        // Read once, so that the attributes and the socket line are worked out for the same
        // character.
        var companion = ItemViewHelper.GetCurrentActiveCharacter();
        ItemViewHelper.GetClassRestrictionLine(builder, item, model, equippedClass, ref contentAdded);
        ShouldInsertLineBreak(ref contentAdded);
        // Comes whether or not there was a restriction line, and so leaves one empty line ahead of
        // the attributes. With a restriction the text runs: description, restriction, empty line,
        // attributes; without one the restriction simply drops out.
        builder.Append('\n');
        ItemViewHelper.GetAttributeLines(builder, item, model, equippedClass, companion, compare, compareWith);
        // The attribute lines do not take part in contentAdded, so their end is written here by
        // hand.
        builder.Append("\n<line-height=140%>");
        // From here on, each optional line is followed by a check that ends it only if it was
        // written. An item without enchantment, rune or upgrade therefore leaves no gaps.
        ItemViewHelper.GetEnchantmentLine(builder, item, ref contentAdded);
        ShouldInsertLineBreak(ref contentAdded);
        ItemViewHelper.GetRuneLine(builder, item, ref contentAdded);
        ShouldInsertLineBreak(ref contentAdded);
        ItemViewHelper.GetUpgradeLine(builder, item, ref contentAdded);
        ShouldInsertLineBreak(ref contentAdded);
        ItemViewHelper.GetSocketLine(builder, model, item, equippedClass, companion.IsTowerCompanion(), ref contentAdded);
        ShouldInsertLineBreak(ref contentAdded);
        ItemViewHelper.GetTagLine(builder, item, ref contentAdded);
        builder.Append("</line-height>");
        // The last break stands behind the closing tag, outside the wider line height.
        ShouldInsertLineBreak(ref contentAdded);
    }

    static void AppendPrice(GameModel model, Item item, bool isEquipment, bool isRewardItem, ref bool contentAdded)
    {
        ItemViewHelper.GetDividerLineBlue(builder);
        // What the player or a companion owns, and what a reward would bring, is shown by its
        // yield; anything else by its price.
        if (isRewardItem || ItemHelper.IsOwnedByPlayer(item, model, checkCompanions: true))
        {
            builder.Append(LocaProvider.Localize("yield")).Append("\n<line-height=140%>");
            ItemViewHelper.GetSellValueLine(builder, model, item, ref contentAdded);
            // Only equipment can be dismantled, so other items show the selling value alone.
            if (isEquipment) ItemViewHelper.GetDismantleValueLine(builder, model, item, ref contentAdded);
        }
        else ItemViewHelper.GetPriceLine(builder, item);
        builder.Append("</line-height>");
    }

    static void AppendUpgrade(GameModel model, Item item, ref bool contentAdded)
    {
        // Starts a new line of its own, because the price part ahead may be missing or may have
        // left its last line open.
        builder.Append('\n');
        ItemViewHelper.GetDividerLineOrange(builder);
        // At the highest level there is no next cost to work out, so the refusal takes its place.
        if (item.UpgradeLevel >= Blacksmith.MaxUpgradeLevel) builder.Append(LocaProvider.Localize("improve_error_max").MakeRed());
        else ItemViewHelper.GetNextLevelUpgradeCost(builder, model, item, ref contentAdded);
    }

    /// <summary>Ends a line, if one was written.</summary>
    public static void ShouldInsertLineBreak(ref bool insertLinebreak)
    {
        if (insertLinebreak) builder.Append('\n');
        // Lowering the flag makes the break happen once: after a written line the first call adds
        // it, and a second call in a row adds nothing.
        insertLinebreak = false;
    }

    // ---- at the witch's

    /// <summary>What the witch could do with an item that is worn, or why she will not.</summary>
    public static void SetWitchScreenTooltip(ToolTip tooltip, Item item, GameModel model, SlotState state)
    {
        // The locked scroll and the description further down append directly, so the former text
        // has to go first.
        builder.Clear();
        // The reasons listed here have a text of their own and end the method. Any other reason,
        // also that the item is enchanted already, goes on to the description of the scroll.
        switch (state.ErrorReason)
        {
            case SlotErrorReason.DoesNotAllowShield:
                SetShieldTooltip(tooltip);
                return;
            case SlotErrorReason.DoesNotAllowSecondaryWeapon:
                SetSecondarySlotTooltip(tooltip);
                return;
            case SlotErrorReason.WitchNotEnchantableCompanionItem:
                SetCompanionEnchantmentLockedTooltip(tooltip);
                return;
            case SlotErrorReason.WitchScrollLocked:
                CreateLockedEnchantmentTooltip(builder, tooltip, item.Type);
                return;
        }
        int index = model.MagicShop.GetFirstMatchingScrollIndex(item);
        // Without a matching scroll the tool tip stays as it was.
        if (index < 0) return;
        var scroll = model.MagicShop.Scrolls![index]!;
        bool isEnchanted = state.ErrorReason == SlotErrorReason.WitchAlreadyEnchanted;
        // An enchanted item is spoken of in the singular, while the offer names the whole kind.
        builder.Append(LocaProvider.Localize(isEnchanted ? "witch_enchanted_with" : "witch_enchant_with",
            KindOf(item.Type, singular: isEnchanted), EnchantmentOf(item.Type)))
            .Append("\n\n").Append(WitchLocaHelper.GetEffectText(scroll.ItemType, showEffect: true))
            .Append("\n\n").Append(LocaProvider.Localize("available_since", TimeLocaHelper.LocalizeDate(Server.UnixTimeStampToDateTime(scroll.CookDate))));
        // An item that is enchanted already shows the refusal where the price would stand.
        if (isEnchanted) AppendRefusal("floating_error_witch_already_enchanted");
        else
        {
            long price = model.MagicShop.WitchPrice;
            string cost = ResourceLocaHelper.LocalizeCoins(price);
            // Having exactly the price is enough: with a price of 10, the cost turns red at 9
            // coins and stays plain at 10.
            builder.Append("\n\n").Append(model.Ressources.Coins < price ? cost.MakeRed() : cost);
        }
        tooltip.ToolTipTextID = builder.ToString();
        tooltip.Enabled = true;
    }

    public static void SetShieldTooltip(ToolTip tooltip) => SetRefusal(tooltip, "witch_cant_enchant_shield");
    /// <summary>
    /// The second hand is refused as a weapon, so the text names the enchantment for weapons.
    /// </summary>
    public static void SetSecondarySlotTooltip(ToolTip tooltip) => SetRefusal(tooltip, "witch_cant_enchant_offhand", EnchantmentOf(ItemType.Weapon));
    public static void SetCompanionEnchantmentLockedTooltip(ToolTip tooltip) => SetRefusal(tooltip, "witch_cant_enchant_companion");

    /// <summary>She has not found that scroll yet.</summary>
    public static void CreateLockedEnchantmentTooltip(StringBuilder builder, ToolTip toolTip, ItemType itemType)
    {
        string kind = KindOf(itemType, singular: false);
        // Continues whatever the builder holds; SetWitchScreenTooltip has cleared it just before.
        builder.Append(LocaProvider.Localize("witch_enchantment_for", kind, EnchantmentOf(itemType))).Append("\n\n")
            .Append(WitchLocaHelper.GetEffectText(itemType, showEffect: true));
        // The refusal comes after the effect, so the player still reads what the missing scroll
        // would do.
        AppendRefusal("witch_scroll_locked", kind);
        toolTip.ToolTipTextID = builder.ToString();
    }

    static void SetRefusal(ToolTip tooltip, string textID, params string[] values)
    {
        // Needed because the public methods above can be called directly, without
        // SetWitchScreenTooltip having cleared the builder.
        builder.Clear();
        AppendRefusal(textID, values);
        tooltip.ToolTipTextID = builder.ToString();
    }

    static void AppendRefusal(string textID, params string[] values)
    {
        // Sets the divider off from the text above. In a tool tip that holds only a refusal, the
        // text begins with this break.
        builder.Append('\n');
        ItemViewHelper.GetDividerLineOrange(builder);
        builder.Append(LocaProvider.Localize(textID, values).MakeRed());
    }

    static string KindOf(ItemType type, bool singular) => LocaProvider.Localize(ItemLocaHelper.GetItemTypeTextID(type, singular));
    static string EnchantmentOf(ItemType type) => LocaProvider.Localize(WitchLocaHelper.GetEnchantmentNameID(type.ToEnchantmentType()));
}
