namespace KestroGames.Varnquist.View.Components;

/// <summary>Lets a workshop have the player choose among the items on screen: what is worn, and what lies in the backpack.</summary>
public static class ItemChoice
{
    /// <summary>Whose equipment is shown; the player's as long as none is.</summary>
    public static DragDropArea WornArea =>
        ItemViewHelper.GetCurrentInventoryView()?.DragDropArea is { } area && area.IsEquipment() ? area : DragDropArea.Inventory;

    static GameModel Model => GameModelManager.CurrentGameModel;
    static IEnumerable<IItemDisplay> Displays => new[] { ItemViewHelper.GetCurrentInventoryView(), BackpackPanel.Instance }.OfType<IItemDisplay>();

    /// <summary>From now on a click chooses an item, or says why that one will not do.</summary>
    public static void Offer(Action<ItemInfos> choose)
    {
        foreach (var display in Displays) display.ModifySlots(slot => slot.ItemClickAction = _ => OnItemClicked(slot, choose));
    }

    public static void Withdraw()
    {
        foreach (var display in Displays) display.ModifySlots(slot => slot.ItemClickAction = null);
        Highlight();
    }

    /// <summary>Marks the places of these items, and no others.</summary>
    public static void Highlight(params ItemInfos?[] chosen)
    {
        ItemPosition[] positions = [.. chosen.OfType<ItemInfos>().Select(item => item.Position)];
        foreach (var display in Displays) display.Select(positions);
    }

    /// <summary>Shows a chosen item in a workshop's own slot, as the one whose equipment is shown would see it.</summary>
    public static void ShowIn(Slot slot, ItemInfos? chosen, bool withDetails = false)
    {
        WornArea.TryGetCompanionType(out var wearer);
        var equipmentReferenceClass = PlayerHelper.GetCompanionClass(wearer, Model.Players.Own);
        slot.GameModel = Model;
        if (chosen == null) slot.SetEmpty();
        else slot.InsertItem(chosen.Item, ItemEvaluationContext.None, equipmentReferenceClass, withDetails, compare: withDetails && ScreenManager.IsLandscape);
    }

    /// <summary>Where a chosen item lies now. None if it has left these areas, has changed, or does not suit the context.</summary>
    public static ItemInfos? FindAgain(ItemInfos? chosen, ItemEvaluationContext context, params HashSet<DragDropArea> areas)
    {
        if (chosen?.Item == null) return null;
        var inventory = Model.Players.Own.OwnInventory;
        ItemInfos found;
        // Of two equal items, the one that was chosen stays the one.
        if ((chosen.Area.IsStorage() || areas.Contains(chosen.Area))
            && inventory.TryFindPlayerOwnedItem(chosen.Position, out var there) && there.Equals(chosen.Item))
            found = new() { Area = chosen.Area, Index = chosen.Index, Item = there };
        else if (!inventory.TryGetItemAreaAndSlot(chosen.Item, areas, out found)) return null;
        return Suits(found, context) ? found : null;
    }

    public static bool Suits(ItemInfos item, ItemEvaluationContext context) =>
        !ItemSlotHelper.GetItemSlotState(Model, item.Item, Class.None, item.Area, item.Index, context).HasErrorReasons;

    static void OnItemClicked(Slot slot, Action<ItemInfos> choose)
    {
        if (slot.SlotState.HasErrorReasons) Slot.DisplayDeactivatedForFeatureError(slot.SlotState, slot.Rect);
        else if (slot.HasItem) choose(new() { Area = slot.Area, Index = slot.SlotNumber, Item = slot.Item });
    }
}
