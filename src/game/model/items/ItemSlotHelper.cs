/*
 * Turns an item, its slot and the player's current activity into a SlotState with reasons for
 * refusal and a hint to show. GetItemSlotState picks the checks by context; they append reasons in
 * the order they run, and the first becomes the state's ErrorReason, so moving a check can change
 * the reason reported. The current context and reference item are static and shared by all
 * callers. Their setters announce changes, while Forget clears them silently. GetItemSlotState
 * takes its context as a parameter, but the rune check reads the shared reference item.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>Judges every item slot of the client by what the player is doing. The server still decides every action.</summary>
public static class ItemSlotHelper
{
    static ItemEvaluationContext context;
    static Item? referenceItem;

    /// <summary>What the player is doing now. A change is announced through the event bus.</summary>
    public static ItemEvaluationContext ItemEvaluationContext
    {
        get => context;
        set
        {
            // Setting the same value again raises no event. The field is written before the event,
            // so handlers that read the property see the new value.
            if (context == value) return;
            context = value;
            EventBus.Instance.OnItemEvaluationContextChanged(context);
        }
    }

    /// <summary>The item that the action is about, such as the first one of a rune swap.</summary>
    public static Item? ItemEvaluationReferenceItem
    {
        get => referenceItem;
        set
        {
            if (referenceItem == value) return;
            referenceItem = value;
            // Sends the unchanged context, because a new reference item alters the result of the
            // rune checks under the same context.
            EventBus.Instance.OnItemEvaluationContextChanged(context);
        }
    }

    /// <param name="equipReferenceClass">Whom the item is judged for.</param>
    public static SlotState GetItemSlotState(GameModel gameModel, Item? item, Class equipReferenceClass, DragDropArea area, int slotIndex,
        ItemEvaluationContext evaluationContext)
    {
        // The helpers that only add reasons may take this struct by value, as its copies share one
        // list. The two that set SlotInfoState take it by ref.
        var state = new SlotState(evaluationContext);
        // An empty slot or an area that is not the player's gives a state without reasons, so the
        // lack of reasons does not prove that there is an item to use.
        if (item is null or { Type: ItemType.None } || !area.IsOwnedByPlayer()) return state;
        switch (evaluationContext)
        {
            case ItemEvaluationContext.OwnInventory:
                // Items that are not class-specific pass without a look at the class.
                if (item.Type.IsClassSpecific() && !item.IsEquippableByClass(equipReferenceClass)) state.AddError(SlotErrorReason.WrongClass);
                break;
            case ItemEvaluationContext.Potion:
                EvaluatePotion(gameModel.Players.Own, item, state);
                break;
            case ItemEvaluationContext.Toilet:
                TryAddCannotUseEquippedItemsError(area, state);
                if (gameModel.Tavern.ToiletTankFull) state.AddError(SlotErrorReason.ToiletTankFull);
                if (gameModel.Tavern.SacrificesRemaining < 1) state.AddError(SlotErrorReason.ToiletWasUsedToday);
                // The hint depends on the checks above and has to come after them; a full tank or
                // an equipped item leaves it at None.
                if (!state.HasErrorReasons) state.SlotInfoState = SlotInfoState.ToiletManaGainable;
                break;
            case ItemEvaluationContext.Washing:
                TryAddNotAnEquippableError(item.Type, state);
                if (item.Tags.HasFlag(ItemTags.Washed)) state.AddError(SlotErrorReason.ItemWashed);
                TryAddCannotUseEquippedItemsError(area, state);
                break;
            case ItemEvaluationContext.Shops:
                if (!TryAddCannotUseEquippedItemsError(area, state)) state.SlotInfoState = SlotInfoState.Sellable;
                break;
            case ItemEvaluationContext.WitchKettle:
                // Stops at an equipped item, so it gets this one reason and not also the one for
                // an unwanted type.
                if (TryAddCannotUseEquippedItemsError(area, state)) break;
                if (IsCurrentWitchItemType(item.Type, item.Coins, gameModel)) state.SlotInfoState = SlotInfoState.SellableWitch;
                else state.AddError(SlotErrorReason.WitchUnwantedItem);
                break;
            case ItemEvaluationContext.WitchEnchant:
                EvaluateWitchEnchant(gameModel, item, slotIndex, ref state);
                break;
            case ItemEvaluationContext.WitchJuicer:
                if (!item.IsFruit) state.AddError(SlotErrorReason.WitchNotAFruit);
                break;
            case ItemEvaluationContext.BlacksmithDismantle:
                EvaluateBlacksmithDismantle(gameModel, item, area, ref state);
                break;
            case ItemEvaluationContext.BlacksmithAddSocket:
                // Later checks make sense for equipment only, hence the early exit. A shield that
                // has a socket collects both reasons below, with the shield reason first.
                if (TryAddNotAnEquippableError(item.Type, state)) break;
                if (item.Type == ItemType.Shield) state.AddError(SlotErrorReason.DoesNotAllowShield);
                if (item.HasSocket) state.AddError(SlotErrorReason.SmithHasSocketAlready);
                break;
            case ItemEvaluationContext.BlacksmithRemoveGem:
                // All three checks run. An equipped item without a gem gets two reasons and
                // reports the equipped one.
                TryAddCannotUseEquippedItemsError(area, state);
                TryAddNotAnEquippableError(item.Type, state);
                if (!item.HasGem) state.AddError(SlotErrorReason.SmithItemHasNoGem);
                break;
            case ItemEvaluationContext.BlacksmithUpgradeItem:
                if (TryAddNotAnEquippableError(item.Type, state)) break;
                // Set before the checks, so the slot still shows as upgradable when the level
                // limit or a lack of resources blocks the upgrade.
                state.SlotInfoState = SlotInfoState.Upgradable;
                if (item.UpgradeLevel >= Blacksmith.MaxUpgradeLevel) state.AddError(SlotErrorReason.SmithFullyUpgradedAlready);
                if (!gameModel.Ressources.CanAffordAttributeUpgrade(item)) state.AddError(SlotErrorReason.SmithInsufficientResources);
                break;
            case ItemEvaluationContext.BlacksmithChangeLook:
                if (TryAddNotAnEquippableError(item.Type, state)) break;
                if (!item.IsEpic && !item.IsLegendary) state.AddError(SlotErrorReason.SmithNotLegendaryOrEpic);
                break;
            case ItemEvaluationContext.BlacksmithSwitchRunes:
                EvaluateBlacksmithSwitchRunes(item, state);
                break;
        }
        return state;
    }

    /// <summary>True for an item that has reasons not to take part.</summary>
    public static bool IsValidInCurrentContext(ItemInfos itemInfos) =>
        GetItemSlotState(GameModelManager.CurrentGameModel, itemInfos.Item, itemInfos.Item?.Class ?? Class.None, itemInfos.Area,
            itemInfos.Index, context).HasErrorReasons;

    /// <summary>Whether the witch's kettle takes an item: today's type, shields on weapon days, and during her event all equipment of value.</summary>
    public static bool IsCurrentWitchItemType(ItemType itemType, long goldValue, GameModel gameModel) =>
        IsCurrentWitchItemType(itemType, goldValue, gameModel.MagicShop.TodayItemType, gameModel.Tavern.IsWitchEventAvailable);

    /// <summary>
    /// Today's type passes whatever its value. On a weapon day a shield passes even with value 0;
    /// on other days it needs the event and a value of at least 1, unless shields are today's type.
    /// </summary>
    public static bool IsCurrentWitchItemType(ItemType itemType, long goldValue, ItemType today, bool isWitchEvent) => itemType == today
        || (isWitchEvent && goldValue >= 1 && itemType.IsEquippable())
        || (today == ItemType.Weapon && itemType == ItemType.Shield);

    /// <summary>
    /// Returns true when it has added the reason, so callers can stop or go on. Items outside the
    /// storage areas count as equipped here.
    /// </summary>
    public static bool TryAddCannotUseEquippedItemsError(DragDropArea area, SlotState slotState)
    {
        if (area.IsStorage()) return false;
        slotState.AddError(SlotErrorReason.CannotUseEquippedItems);
        return true;
    }

    /// <summary>
    /// Returns true when the reason was added, which callers use to skip checks that only suit
    /// equipment.
    /// </summary>
    public static bool TryAddNotAnEquippableError(ItemType type, SlotState slotState)
    {
        if (type.IsEquippable()) return false;
        slotState.AddError(SlotErrorReason.DoesNotAllowNonEquippable);
        return true;
    }

    static void EvaluatePotion(OwnPlayer player, Item item, SlotState state)
    {
        if (!item.IsPotion)
        {
            state.AddError(SlotErrorReason.NotAPotion);
            return;
        }
        // Both checks run; if both fail, the limit is the reason reported.
        if (!player.HasEmptyPotionSlot(item.Index)) state.AddError(SlotErrorReason.PotionLimitReached);
        if (!player.CanDrinkPotion(item.Index)) state.AddError(SlotErrorReason.PotionOfHigherValueUsed);
    }

    static void EvaluateWitchEnchant(GameModel gameModel, Item item, int slotIndex, ref SlotState state)
    {
        if (!item.Type.IsEquippable())
        {
            state.AddError(SlotErrorReason.HasToBeEquipped);
            return;
        }
        // An item on the character or doll passes. One on a companion passes only if its type can
        // be enchanted there, and anything else has to be equipped first.
        if (!ItemHelper.IsEquippedByPlayer(item, gameModel, checkDoll: true))
        {
            if (!ItemHelper.IsOwnedByCompanion(item, gameModel)) state.AddError(SlotErrorReason.HasToBeEquipped);
            else if (!item.Type.CanBeEnchantedForCompanions()) state.AddError(SlotErrorReason.WitchNotEnchantableCompanionItem);
        }
        // The shield slot is refused whatever it holds; the item type only selects the reason.
        if (slotIndex == Inventory.ShieldSlotIndex)
        {
            state.AddError(item.Type == ItemType.Shield ? SlotErrorReason.DoesNotAllowShield : SlotErrorReason.DoesNotAllowSecondaryWeapon);
        }
        // A missing list, no scroll for this type and a locked scroll all count as locked. Null
        // entries are skipped, and the first scroll of the type decides.
        if (gameModel.MagicShop.Scrolls?.FirstOrDefault(s => s?.ItemType == item.Type) is null or { Locked: true })
        {
            state.AddError(SlotErrorReason.WitchScrollLocked);
            state.SlotInfoState = SlotInfoState.FeatureLocked;
        }
        else if (!state.HasErrorReasons) state.SlotInfoState = SlotInfoState.Enchantable;
        // Comes after the hint is chosen, so an item that is already enchanted can still show as
        // Enchantable while it carries this reason.
        if (item.IsEnchanted) state.AddError(SlotErrorReason.WitchAlreadyEnchanted);
    }

    static void EvaluateBlacksmithDismantle(GameModel gameModel, Item item, DragDropArea area, ref SlotState state)
    {
        TryAddCannotUseEquippedItemsError(area, state);
        // Leaves before the reward is calculated for something that is not equipment.
        if (TryAddNotAnEquippableError(item.Type, state)) return;
        if (PriceCalculations.GetBlacksmithDismantleReward(item, gameModel.Tavern.IsBlacksmithEvent) == default)
            state.AddError(SlotErrorReason.SmithNoDismantleValue);
        // Only the checks above can withhold this hint. Too few dismantle points add a reason
        // below but leave the slot showing Dismantling.
        if (!state.HasErrorReasons) state.SlotInfoState = SlotInfoState.Dismantling;
        if (!gameModel.Blacksmith.HasEnoughDismantlePointsForItem(item)) state.AddError(SlotErrorReason.SmithInsufficientDismantlePoints);
    }

    static void EvaluateBlacksmithSwitchRunes(Item item, SlotState state)
    {
        if (TryAddNotAnEquippableError(item.Type, state)) return;
        if (item.Type == ItemType.Shield) state.AddError(SlotErrorReason.DoesNotAllowShield);
        if (!item.HasRune) state.AddError(SlotErrorReason.SmithItemHasNoRune);
        // While no first item is chosen there is nothing to compare with, so only the item's own
        // checks count.
        if (referenceItem == null) return;
        // Weapons swap only with weapons, and other equipment only with other equipment: a weapon
        // and a ring fail, a ring and a necklace pass.
        if ((item.Type == ItemType.Weapon) != (referenceItem.Type == ItemType.Weapon)) state.AddError(SlotErrorReason.SmithIncompatibleRuneType);
        // The reference item itself is exempt, since it would otherwise be refused for matching
        // its own rune.
        if (!item.Equals(referenceItem) && ItemHelper.GetRuneAndValue(item) == ItemHelper.GetRuneAndValue(referenceItem))
        {
            state.AddError(SlotErrorReason.SmithSameRuneTypeAndValue);
        }
    }

    /// <summary>
    /// Writes the fields directly, so no event is raised. Setting the context to None afterwards
    /// raises none either, because the value is then unchanged.
    /// </summary>
    public static void Forget()
    {
        context = ItemEvaluationContext.None;
        referenceItem = null;
    }
}
