namespace KestroGames.PracticeWorld;

/// <summary>One place for an item, in an area that the hero can reach.</summary>
/// <param name="Wearer">The class of whoever wears what lies here; none where nobody does.</param>
readonly record struct Slot(DragDropArea Area, Item?[] Items, int Index, Class Wearer = Class.None)
{
    public Item? Item
    {
        get => Items[Index];
        set => Items[Index] = value;
    }

    public bool IsShop => Area is DragDropArea.WeaponShop or DragDropArea.MagicShop;
    public bool IsWorn => Wearer != Class.None;

    /// <summary>The hero's own item that two parameters name, the area and then the slot; or a refusal.</summary>
    public static Slot Own(Call call, int parameter)
    {
        var slot = Find(call.Me, call.Enum<DragDropArea>(parameter), call.Int(parameter + 1));
        call.Refuse(slot?.Item == null || slot.Value.IsShop, "source item not found");
        return slot.Value;
    }

    /// <summary>Null for a place that does not exist.</summary>
    /// <param name="number">From 1, as on the wire.</param>
    public static Slot? Find(Hero me, DragDropArea area, int number)
    {
        if (number < 1) return null;
        var found = me.Parts.OfType<IHoldsItems>().Select(part => part.SlotAt(area, number - 1)).FirstOrDefault(slot => slot != null);
        return found is { Index: >= 0 } place && place.Index < place.Items.Length ? place : null;
    }
}

/// <summary>A part with areas that items can be moved from or to.</summary>
interface IHoldsItems
{
    /// <summary>Null for an area that is not this part's. The index counts from 0 and may lie beyond the end.</summary>
    Slot? SlotAt(DragDropArea area, int index);
}
