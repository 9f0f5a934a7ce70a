/*
 * Keeps the player's storage in one array and finds items there and on the character, doll and
 * companions. Array indexes count from 0 and positions from 1; GetPositionFromBackpackIndex turns
 * one into the other and splits the array into backpack and chest. Searches try the storage first,
 * then the equipment areas in their listed order, and return the first match.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The own character's equipment, backpack and fortress chest.</summary>
public sealed class OwnInventory(GameModel root) : Inventory(root)
{
    const int BackpackSlots = 5;

    /// <summary>
    /// The order is the search order: an item found on the character hides an equal one on a
    /// companion.
    /// </summary>
    static readonly DragDropArea[] equipmentAreas =
        [DragDropArea.Inventory, DragDropArea.Doll, DragDropArea.TowerCompanion1, DragDropArea.TowerCompanion2, DragDropArea.TowerCompanion3];

    /// <summary>
    /// Backpack stands for the whole storage here, so the fortress chest needs no entry of its own.
    /// </summary>
    static readonly HashSet<DragDropArea> playerOwnedAreas = [DragDropArea.Backpack, .. equipmentAreas];

    /// <summary>The five slots of the backpack, then those of the fortress chest.</summary>
    public Item[] Backpack { get; set; } = [];

    public int StorageSize => Backpack.Length;
    /// <summary>
    /// An empty slot holds an item of type None, not null; the searches read every entry without a
    /// null check.
    /// </summary>
    public int FreeStorageSlots => Backpack.Count(i => i.Type == ItemType.None);
    public int UsedStorageSlots => StorageSize - FreeStorageSlots;
    public bool InventoryFull => !TryGetFreeBackpackSlot(out _, out _);

    public bool HasItemOfType(ItemIdentifier identifier) => GetItemOfType(identifier) != null;
    public Item? GetItemOfType(ItemIdentifier identifier) => Backpack.FirstOrDefault(i => i.Identifier.Equals(identifier));
    public int CountItemsOfType(ItemIdentifier identifier) => Backpack.Count(i => i.Identifier.Equals(identifier));

    public bool TryGetFreeBackpackSlot(out DragDropArea area, out int slot)
    {
        // Takes the lowest free index, so the backpack fills before the chest.
        int free = Array.FindIndex(Backpack, i => i.Type == ItemType.None);
        (area, slot) = free < 0 ? new ItemPosition(DragDropArea.None, 0) : GetPositionFromBackpackIndex(free);
        return free >= 0;
    }

    /// <summary>
    /// Index 4 is backpack slot 5, and index 5 is chest slot 1.
    /// </summary>
    public static ItemPosition GetPositionFromBackpackIndex(int index) =>
        index < BackpackSlots ? new(DragDropArea.Backpack, index + 1) : new(DragDropArea.FortressChest, index - BackpackSlots + 1);

    /// <summary>The item at a position that belongs to the player. A slot that does not exist holds nothing.</summary>
    public bool TryFindPlayerOwnedItem(ItemPosition itemPosition, [NotNullWhen(true)] out Item? item)
    {
        var (area, slot) = itemPosition;
        // The chest needs its own lower limit: slot 0 would otherwise reach array index 4, the
        // last backpack slot. In the other areas slot 0 gives index -1, which yields null.
        item = area switch
        {
            DragDropArea.Backpack => Backpack.ElementAtOrDefault(slot - 1),
            DragDropArea.FortressChest => slot < 1 ? null : Backpack.ElementAtOrDefault(BackpackSlots + slot - 1),
            _ => PlayerHelper.GetActiveInventory(Root, area)?.ItemsEquipped.ElementAtOrDefault(slot - 1),
        };
        return item != null;
    }

    /// <summary>Where an item of the same value lies: in the storage, on the character, on the doll or on a companion, in this order.</summary>
    public bool TryGetItemAreaAndSlot(Item item, out ItemInfos itemInfos) => TryGetItemAreaAndSlot(item, playerOwnedAreas, out itemInfos);

    public bool TryGetItemAreaAndSlot(Item item, HashSet<DragDropArea> relevantAreas, out ItemInfos itemInfos)
    {
        if (relevantAreas.Contains(DragDropArea.Backpack) && TryGetItemAndSlotIndex(Backpack, item, DragDropArea.Backpack, out itemInfos))
        {
            // The search counts from 1 over the whole array, so 7 becomes array index 6 and then
            // chest slot 2.
            itemInfos.UpdatePosition(GetPositionFromBackpackIndex(itemInfos.Index - 1));
            return true;
        }
        foreach (var area in equipmentAreas)
        {
            if (relevantAreas.Contains(area)
                && PlayerHelper.GetActiveInventory(Root, area) is { } inventory
                && TryGetItemAndSlotIndex(inventory.ItemsEquipped, item, area, out itemInfos)) return true;
        }
        itemInfos = ItemInfos.Invalid;
        return false;
    }

    /// <summary>
    /// Returns the stored item that equals the one sought, with its slot counted from 1, or a fresh
    /// invalid result if there is none.
    /// </summary>
    public static bool TryGetItemAndSlotIndex(Item[] items, Item toFind, DragDropArea dragDropArea, out ItemInfos itemInfos)
    {
        int index = Array.FindIndex(items, i => i.Equals(toFind));
        itemInfos = index < 0 ? ItemInfos.Invalid : new() { Area = dragDropArea, Index = index + 1, Item = items[index] };
        return index >= 0;
    }

    public override void ResetModel()
    {
        base.ResetModel();
        Backpack = [];
    }
}
