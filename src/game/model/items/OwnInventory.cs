namespace KestroGames.Varnquist.Models;

/// <summary>The own character's equipment, backpack and fortress chest.</summary>
public sealed class OwnInventory(GameModel root) : Inventory(root)
{
    /// <summary>The five slots of the backpack, then those of the fortress chest.</summary>
    public Item[] Backpack { get; set; } = [];

    public int StorageSize => Backpack.Length;
    public int FreeStorageSlots => Backpack.Count(i => i.Type == ItemType.None);
    public int UsedStorageSlots => StorageSize - FreeStorageSlots;
    public bool InventoryFull => !TryGetFreeBackpackSlot(out _, out _);

    public bool HasItemOfType(ItemIdentifier identifier) => default; // shell
    public Item? GetItemOfType(ItemIdentifier identifier) => default; // shell
    public int CountItemsOfType(ItemIdentifier identifier) => default; // shell

    public bool TryGetFreeBackpackSlot(out DragDropArea area, out int slot)
    {
        (area, slot) = (DragDropArea.None, 0);
        return false; // shell
    }

    public static ItemPosition GetPositionFromBackpackIndex(int index) => default; // shell

    public bool TryFindPlayerOwnedItem(ItemPosition itemPosition, out Item? item)
    {
        item = null;
        return false; // shell
    }

    public bool TryGetItemAreaAndSlot(Item item, out ItemInfos itemInfos) => TryGetItemAreaAndSlot(item, [], out itemInfos); // shell

    public bool TryGetItemAreaAndSlot(Item item, HashSet<DragDropArea> relevantAreas, out ItemInfos itemInfos)
    {
        itemInfos = ItemInfos.Invalid;
        return false; // shell
    }

    public override void ResetModel()
    {
        base.ResetModel();
        Backpack = [];
    }
}
