/*
 * Pairs an item with its position, as the result of an inventory search or the input of a slot
 * check.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>An item and where it lies.</summary>
public sealed class ItemInfos
{
    /// <summary>
    /// Builds a new object on each read, since instances can be changed by their holders.
    /// </summary>
    public static ItemInfos Invalid => new() { Area = 0 };

    public DragDropArea Area { get; set; }
    public int Index { get; set; } = -1;
    public Item? Item { get; set; }

    public ItemPosition Position => new(Area, Index);
    public bool IsSecondarySlot => Area == DragDropArea.Inventory && Index == Inventory.ShieldSlotIndex;

    public void UpdatePosition(ItemPosition position) => (Area, Index) = (position.Area, position.Index);
}
