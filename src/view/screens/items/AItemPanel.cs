namespace KestroGames.Varnquist.View.Panels;

/// <summary>Base of the panels full of slots, which screens open over themselves.</summary>
public abstract class AItemPanel : APanel, IItemDisplay
{
    public abstract DragDropArea DragDropArea { get; }
    public abstract Inventory? Inventory { get; }
    public abstract IReadOnlyList<Slot> InventorySlots { get; }

    public void Select(IReadOnlyList<ItemPosition>? items) => ItemViewHelper.SetSlotsFeatureSelected(InventorySlots, items);

    public void ModifySlots(Action<Slot> operation)
    {
        foreach (var slot in InventorySlots) operation(slot);
    }

    /// <summary>Shows the panel above all screens, but below an open dialog.</summary>
    protected void ShowInFront()
    {
        Rect.SetAsLast();
        ScreenManager.Instance?.CurrentDialog?.Rect.SetAsLast();
        Object.Active = true;
    }
}
