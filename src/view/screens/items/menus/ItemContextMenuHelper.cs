/*
 * Builds the menu entries for one item from its place, the allowed flags and the current game
 * model. GetItemActions picks the candidates by area, and each candidate method returns null when
 * its entry should not appear, or an entry that may still be disabled. ReasonAgainst supplies the
 * slot rules that most of them judge by, MoveTo turns moves into actions, and Visit opens a
 * workshop. Actions are only prepared here and run when the player picks the entry.
 */
using System.Text;

namespace KestroGames.Varnquist.View.Components;

/// <summary>Lists what the player can do with one item where it lies. Made anew for each menu; the server still decides every action.</summary>
public sealed partial class ItemContextMenuHelper(DragDropArea area, int slot, Item? item, ItemContextMenuFlags flags)
{
    const string RoomyLines = "<line-height=120%>";

    /// <summary>Writes one of the lines that tool tips are made of.</summary>
    delegate void Lines(StringBuilder builder, ref bool contentAdded);

    /// <summary>
    /// In this initializer the name item means the constructor's parameter, in the methods it means
    /// this field. A missing item becomes one of type None, so the methods need no null checks and
    /// GetItemActions lists nothing for it.
    /// </summary>
    readonly Item item = item ?? new(ItemType.None, 0, 0, Class.None);

    public ItemContextMenuFlags Flags => flags;

    static GameModel GameModel => GameModelManager.CurrentGameModel;
    static VQFontColorConstants Colors => ColorProvider.FontColors;
    static string YieldHeader => $"{RoomyLines}{Text("yield").WithColon()}";

    /// <summary>
    /// Searches again on each read and is null when the backpack has no free slot.
    /// </summary>
    static ItemPosition? FreeSlot => GameModel.Players.Own.OwnInventory.TryGetFreeBackpackSlot(out var freeArea, out int index) ? new(freeArea, index) : null;

    ItemInfos ItemInfos => new() { Area = area, Index = slot, Item = item };
    bool OffersBlacksmith => Offers(ItemContextMenuFlags.Blacksmith) && Restrictions.CanHaveBlacksmith(GameModel);

    public List<ContextEntry> GetItemActions()
    {
        // The first matching area decides, and the order within a list is the order in the menu.
        // Equipped items have no entry for selling, sacrificing or dismantling, so they must be
        // taken off first.
        ContextEntry?[] entries = item.Type == ItemType.None ? []
            : area.IsEquipment() ? [Unequip(), Enchant(), SocketOrGem(), SwapRunes(), Upgrade()]
            : area.IsStorage() ? [Drink(), Dismantle(), Sell(), Sacrifice(), SocketOrGem(), SwapRunes(), Upgrade()]
            : area.IsShop() ? [Buy()]
            : [];
        // OfType drops the nulls of entries that do not apply.
        return [.. entries.OfType<ContextEntry>()];
    }

    // ---- wearing and using

    ContextEntry? Unequip()
    {
        if (!Offers(ItemContextMenuFlags.UseAndEquip)) return null;
        // Read once, so that the enabled state and the target come from the same search. Without a
        // free slot the entry stays visible, disabled and with a null action.
        var free = FreeSlot;
        return new(ContextMenuButtonType.Wide, ItemEvaluationContext.OwnInventory, free != null, Colors.Default, MoveTo(free), Text("unequip_item"));
    }

    ContextEntry? Drink()
    {
        if (!Offers(ItemContextMenuFlags.UseAndEquip) || !item.IsPotion) return null;
        var reason = ReasonAgainst(ItemEvaluationContext.Potion);
        // Only a refusal disables the entry; it does not hide it. The two potion refusals replace
        // the explanation with their own text, while other reasons keep the usual one.
        bool canDrink = reason == SlotErrorReason.None;
        string explanation = Text(reason switch
        {
            SlotErrorReason.PotionLimitReached => "floating_error_no_more_potions",
            SlotErrorReason.PotionOfHigherValueUsed => "floating_error_no_potion_downgrade",
            _ => "drink_potion",
        });
        // Drinking is a move to the inventory area, so the same request path serves both.
        return new(ContextMenuButtonType.Large, ItemEvaluationContext.Potion, canDrink, canDrink
            ? Colors.White
            : Colors.RedLight, MoveTo(DragDropArea.Inventory),
            Text("drink"), explanation.RemoveBreaks(), ItemSprites.GetSpriteFromCache(item.Identifier))
        { NeedsConfirmation = true };
    }

    // ---- buying and getting rid of

    ContextEntry? Buy()
    {
        if (!Offers(ItemContextMenuFlags.Buy)) return null;
        // Potions and equipment need a free backpack slot. Other goods go to index 0 of the
        // inventory and thus have a target even when the backpack is full.
        var target = item.IsPotion || item.IsEquipment ? FreeSlot : new ItemPosition(DragDropArea.Inventory, 0);
        bool hasCoins = GameModel.Ressources.Coins >= item.Coins;
        bool hasMushrooms = GameModel.Ressources.Mushrooms >= item.Mushrooms;
        List<string> lines = [RoomyLines + Text("costs")];
        // A price of zero gets no line. For an item at 500 coins and 0 mushrooms, a player with
        // 300 coins sees just the coin line, and hasCoins being false disables the entry.
        if (item.Coins > 0) lines.Add(ResourceLocaHelper.ToGoldCostNumberString(item.Coins, hasCoins));
        if (item.Mushrooms > 0) lines.Add(ResourceLocaHelper.ToCostNumberString(item.Mushrooms, hasMushrooms, TextIcons.IconMushroom, withSpace: false));
        if (target == null) lines.Add(Text("error_need_a_free_slot_title").MakeLightRed());
        return new(ContextMenuButtonType.Large, ItemEvaluationContext.Shops, hasCoins && hasMushrooms && target != null, Colors.White, MoveTo(target),
            Text("buy"), string.Join('\n', lines), IconProvider.MerchantsCategoryIcon)
        { NeedsConfirmation = true };
    }

    ContextEntry? Sell()
    {
        if (!Offers(ItemContextMenuFlags.SellAndDump) || !Offers(ItemContextMenuFlags.Witch)) return null;
        // Giving away is the same move to the shop as a sale, only worded differently. Since this
        // case returns first, the item is worth at least 1 coin in the cases below.
        if (item.HasNoSellValue || item.Coins < 1)
            return Sale(Text("give_away").MakeLightRed(), Text("no_sell_value").MakeLightRed(), IconProvider.ThrowAwayIcon, MoveTo(DragDropArea.WeaponShop));
        // The witch takes precedence over the shop when she wants this type, and her yield is
        // shown doubled: 100 coins for an item worth 50.
        return ItemActionHelper.CanThrowIntoCauldron(item, GameModel)
            ? Sale(Text("give_to_witch"), Yield(2 * item.Coins), IconProvider.WitchIcon, () => ItemActionHelper.ThrowIntoCauldron(area, slot, item))
            : Sale(Text("sell"), Yield(item.Coins), IconProvider.SellIcon, MoveTo(DragDropArea.WeaponShop));

        string Yield(long coins) =>
            $"{YieldHeader}\n{Write((builder, ref added) => ItemViewHelper.GetSellYield(builder, GameModel, item, coins, "\n", ref added))}";

        static ContextEntry Sale(string title, string explanation, Sprite icon, Action action) =>
            new(ContextMenuButtonType.Large, ItemEvaluationContext.Shops, interactable: true, Colors.White, action, title,
                explanation, icon)
            { NeedsConfirmation = true };
    }

    ContextEntry? Sacrifice()
    {
        if (!Offers(ItemContextMenuFlags.Toilet) || !Restrictions.HasToilet(GameModel)) return null;
        var tavern = GameModel.Tavern;
        // A full tank is named before a used-up daily allowance, so when both hold the player
        // reads about the tank. Either one also takes away the action and the confirmation below.
        string? refusal = ReasonAgainst(ItemEvaluationContext.Toilet) == SlotErrorReason.ToiletTankFull ? "error_toilett_is_full_title"
            : tavern.SacrificesRemaining == 0 ? "error_toilett_has_been_used_today_title"
            : null;
        bool isPossible = refusal == null;
        return new(ContextMenuButtonType.Large, ItemEvaluationContext.Toilet, isPossible, isPossible
            ? Colors.White
            : Colors.RedLight, isPossible ? Throw : null,
            Text("sacrifice"), refusal == null ? Yield() : Text(refusal), IconProvider.FlushIcon, tavern.GetMaxSacrifices(), (int)tavern.SacrificesRemaining)
        {
            NeedsConfirmation = isPossible,
        };

        string Yield()
        {
            string mana = Write((builder, ref added) => ItemViewHelper.GetFlushValue(builder, item, tavern, forceFullEfficiency: false, ref added));
            return $"{YieldHeader}\n{mana}\n{MaterialLines(PriceCalculations.GetArcaneMetalSellPrice(item))}";
        }

        // The sound waits for a successful answer, so a refused sacrifice stays silent.
        void Throw() => ItemActionHelper.ThrowIntoToilet(area, slot, item, () => SoundPlayer.LoadAndPlay("sounds/toilet/drop"));
    }

    ContextEntry? Dismantle()
    {
        if (!OffersBlacksmith) return null;
        var reason = ReasonAgainst(ItemEvaluationContext.BlacksmithDismantle);
        // These two reasons mean that dismantling makes no sense for the item, so the entry is
        // hidden. Too few points only disables it and turns the number light red, which shows the
        // player what is lacking.
        if (reason is SlotErrorReason.DoesNotAllowNonEquippable or SlotErrorReason.SmithNoDismantleValue) return null;
        bool hasPoints = reason != SlotErrorReason.SmithInsufficientDismantlePoints;
        string points = $"{Blacksmith.DismantlePointsNeeded(item)}".Colorize(hasPoints ? Colors.White : Colors.RedLight);
        string title = $"{Text("dismantle")} ({points}{TextIcons.IconDismantlePoints})";
        string explanation = $"{YieldHeader}\n{MaterialLines(PriceCalculations.GetBlacksmithDismantleReward(item))}";
        return new(ContextMenuButtonType.Large, ItemEvaluationContext.BlacksmithDismantle, hasPoints, Colors.White, MoveTo(DragDropArea.BlacksmithDismantle),
            title, explanation, IconProvider.Dismantle, Blacksmith.GetMaxDailyDismantle(GameModel), (int)GameModel.Blacksmith.SmithSpendCountToday)
        {
            NeedsConfirmation = true,
        };
    }

    // ---- improving, for which the witch or the blacksmith opens

    ContextEntry? Enchant()
    {
        if (!Offers(ItemContextMenuFlags.Witch) || !Restrictions.HasWitch(GameModel) || ItemInfos.IsSecondarySlot) return null;
        // Only reasons that lie in the item itself or its enchantment hide the button. With any
        // other reason it stays, because it merely opens the witch's enchantment tab with the item
        // laid in.
        if (ReasonAgainst(ItemEvaluationContext.WitchEnchant) is SlotErrorReason.DoesNotAllowNonEquippable or SlotErrorReason.WitchAlreadyEnchanted
            or SlotErrorReason.WitchScrollLocked or SlotErrorReason.WitchNotEnchantableCompanionItem or SlotErrorReason.DoesNotAllowShield) return null;
        var openWitch = new OpenWitchCommand(new() { TabToOpen = WitchTabs.Enchantment, ItemToEnchant = ItemInfos });
        return new(ContextMenuButtonType.Small, ItemEvaluationContext.WitchEnchant, interactable: true, Colors.White,
            Visit(openWitch), "", icon: IconProvider.EnchantIcon);
    }

    ContextEntry? SocketOrGem()
    {
        if (!OffersBlacksmith) return null;
        // The order of the arms matters. Any reason other than an existing socket, None included,
        // leads to adding a socket, so the last two arms see only items that have one. Those are
        // asked a second question: a socket with a gem offers removal, an empty socket or an
        // equipped item offers nothing.
        return ReasonAgainst(ItemEvaluationContext.BlacksmithAddSocket) switch
        {
            SlotErrorReason.DoesNotAllowNonEquippable or SlotErrorReason.DoesNotAllowShield => null,
            not SlotErrorReason.SmithHasSocketAlready => AtBlacksmith(ItemEvaluationContext.BlacksmithAddSocket, IconProvider.AddSocket),
            _ when ReasonAgainst(ItemEvaluationContext.BlacksmithRemoveGem) is SlotErrorReason.SmithItemHasNoGem
                or SlotErrorReason.CannotUseEquippedItems => null,
            _ => AtBlacksmith(ItemEvaluationContext.BlacksmithRemoveGem, IconProvider.GemExtraction),
        };
    }

    ContextEntry? SwapRunes()
    {
        // Other reasons than these three leave the button in place, as it only opens the workshop.
        if (!OffersBlacksmith || ReasonAgainst(ItemEvaluationContext.BlacksmithSwitchRunes)
            is SlotErrorReason.DoesNotAllowNonEquippable or SlotErrorReason.DoesNotAllowShield or SlotErrorReason.SmithItemHasNoRune) return null;
        return AtBlacksmith(ItemEvaluationContext.BlacksmithSwitchRunes, IconProvider.RuneSwap);
    }

    ContextEntry? Upgrade()
    {
        const ItemEvaluationContext upgrading = ItemEvaluationContext.BlacksmithUpgradeItem;
        if (!OffersBlacksmith) return null;
        // A fully upgraded item loses the button. Missing resources keep it visible but disabled,
        // with a tool tip that lists the cost of the next level; in other cases the blacksmith
        // opens.
        return ReasonAgainst(upgrading) switch
        {
            SlotErrorReason.DoesNotAllowNonEquippable or SlotErrorReason.SmithFullyUpgradedAlready => null,
            SlotErrorReason.SmithInsufficientResources => new(ContextMenuButtonType.Small, upgrading, interactable: false, Colors.White, action: null, "",
                icon: IconProvider.UpgradeItems, tooltipText: Write(WhatIsMissing)),
            _ => AtBlacksmith(upgrading, IconProvider.UpgradeItems),
        };

        void WhatIsMissing(StringBuilder builder, ref bool contentAdded)
        {
            builder.Append(Text("improve_error_resources")).Append('\n');
            ItemViewHelper.GetDividerLineOrange(builder);
            ItemViewHelper.GetNextLevelUpgradeCost(builder, GameModel, item, ref contentAdded);
        }
    }

    /// <summary>
    /// The same context marks the entry and goes to the command, so the workshop is opened for the
    /// operation that the button stands for.
    /// </summary>
    ContextEntry AtBlacksmith(ItemEvaluationContext context, Sprite icon) =>
        new(ContextMenuButtonType.Small, context, interactable: true, Colors.White, Visit(new OpenBlacksmithCommand(context, ItemInfos)), "", icon: icon);

    /// <summary>The full backpack would cover the workshop.</summary>
    static Action Visit(ACommand workshop) => () =>
    {
        // Checked when the player clicks, since the backpack may have changed its state after the
        // menu was made.
        if (BackpackPanel.Instance is { CurrentBackpackState: BackpackPanel.BackpackState.Full } backpack) backpack.ForceSmallBackpack();
        workshop.Execute();
    };

    // ---- what the entries share

    /// <summary>Any of these flags will do.</summary>
    bool Offers(ItemContextMenuFlags any) => (flags & any) != 0;

    /// <summary>
    /// Judges the item at its present place for the player's own class. Each call evaluates the
    /// current model again, so the answer can differ between two calls.
    /// </summary>
    SlotErrorReason ReasonAgainst(ItemEvaluationContext context) =>
        ItemSlotHelper.GetItemSlotState(GameModel, item, GameModel.Players.Own.Class, area, slot, context).ErrorReason;

    /// <summary>
    /// The move is created now and its Execute handed out, so item and origin are those the menu
    /// was made for. The target index is 0, and afterMove receives the answer, which is how a sale
    /// reports its coins.
    /// </summary>
    Action MoveTo(DragDropArea targetArea, Action<Response>? afterMove = null) =>
        new MoveItemAction(area, slot, item, targetArea, 0) { AfterMoveAction = afterMove }.Execute;

    /// <summary>
    /// The positional pattern does not match null, so no target gives no action. Callers rely on
    /// that to disable an entry when the backpack is full.
    /// </summary>
    Action? MoveTo(ItemPosition? target) => target is var (targetArea, index) ? new MoveItemAction(area, slot, item, targetArea, index).Execute : null;

    static string Text(string textID) => LocaProvider.Localize(textID);

    static string MaterialLines(BlacksmithPrice price) =>
        Write((builder, ref added) => ItemViewHelper.GetDismantleYield(builder, GameModel, price, "\n", ref added));

    /// <summary>
    /// Gives each text its own builder and its own contentAdded, so texts do not affect each other.
    /// Line breaks at the end are cut off: "a\nb\n" becomes "a\nb", and callers put in their own
    /// separators.
    /// </summary>
    static string Write(Lines lines)
    {
        var builder = new StringBuilder();
        bool contentAdded = false;
        lines(builder, ref contentAdded);
        return builder.ToString().TrimEnd('\n');
    }
}
