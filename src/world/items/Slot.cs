namespace KestroGames.PracticeWorld;

/// <summary>One place for an item, in an area that the character can reach.</summary>
readonly record struct Slot(DragDropArea Area, Item?[] Items, int Index)
{
    public Item? Item
    {
        get => Items[Index];
        set => Items[Index] = value;
    }

    public bool IsShop => Area is DragDropArea.WeaponShop or DragDropArea.MagicShop;

    /// <summary>Whether items here are worn by somebody.</summary>
    public bool IsWorn => Area is DragDropArea.Inventory or DragDropArea.Doll or (>= DragDropArea.TowerCompanion1 and <= DragDropArea.TowerCompanion3);

    /// <summary>A thing of the character's own, or a refusal.</summary>
    public static Slot Own(Call call, int area, int number)
    {
        var slot = Find(call.Me, area, number);
        call.Refuse(slot?.Item == null || slot.Value.IsShop, "source item not found");
        return slot.Value;
    }

    /// <summary>Slots count from 1 on the wire. Null for a place that does not exist.</summary>
    public static Slot? Find(Hero me, int area, int number)
    {
        const int backpackSlots = 5;
        var (items, index) = (DragDropArea)area switch
        {
            DragDropArea.Inventory => (me.Bags.Worn, number - 1),
            DragDropArea.Doll when me.Bags.Doll is { } doll => (doll, number - 1),
            DragDropArea.Backpack when number <= backpackSlots => (me.Bags.Backpack, number - 1),
            DragDropArea.FortressChest => (me.Bags.Backpack, number < 1 ? -1 : backpackSlots + number - 1),
            DragDropArea.WeaponShop => (me.Shops.Weapons, number - 1),
            DragDropArea.MagicShop => (me.Shops.Magic, number - 1),
            _ => ([], -1),
        };
        return index >= 0 && index < items.Length ? new Slot((DragDropArea)area, items, index) : null;
    }
}
