namespace KestroGames.Varnquist.View.Panels;

/// <summary>The equipment beside a feature that works on it.</summary>
public sealed class InventoryPanel : APanel, IItemDisplay // shell
{
    public CompanionType CurrentCompanionType { get; private set; }
    public DragDropArea DragDropArea { get; private set; } = DragDropArea.Inventory;
    public Inventory? Inventory { get; private set; }
    public IReadOnlyList<Slot> InventorySlots { get; private set; } = [];

    public void ModifySlots(Action<Slot> operation)
    {
        foreach (var slot in InventorySlots) operation(slot);
    }

    public void Select(IReadOnlyList<ItemPosition>? items) => ItemViewHelper.SetSlotsFeatureSelected(InventorySlots, items);
}
