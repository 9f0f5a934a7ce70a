namespace KestroGames.Varnquist.View.Components;

/// <summary>A view full of item slots: worn equipment or the backpack.</summary>
public interface IItemDisplay
{
    void ModifySlots(Action<Slot> operation);

    /// <summary>Marks the slots that hold these items.</summary>
    void Select(IReadOnlyList<ItemPosition>? items);

    DragDropArea DragDropArea { get; }
    Inventory? Inventory { get; }
    IReadOnlyList<Slot> InventorySlots { get; }
}
