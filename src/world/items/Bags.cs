using System.Text.Json.Serialization;

namespace KestroGames.PracticeWorld;

/// <summary>What the character wears and carries.</summary>
sealed class Bags : Part
{
    const int WornSlots = 10, BackpackSlots = 5;

    static readonly ItemType[] WornTypes =
    [
        ItemType.Helmet, ItemType.Armor, ItemType.Gloves, ItemType.Shoes, ItemType.Necklace, ItemType.Belt, ItemType.Ring, ItemType.Talisman, ItemType.Weapon,
    ];

    /// <summary>By slot; null where nothing is.</summary>
    public Item?[] Worn { get; set; } = new Item?[WornSlots];

    /// <summary>The backpack, then the fortress chest.</summary>
    public Item?[] Backpack { get; set; } = new Item?[BackpackSlots];

    /// <summary>A second set of equipment, once the doll has been found.</summary>
    public Item?[]? Doll { get; set; }

    /// <summary>Dismantled today.</summary>
    public int Dismantled { get; set; }

    [JsonIgnore] public bool IsFull => !Backpack.Contains(null);

    public override void NewDay() => Dismantled = 0;

    public override void Open(Unlock unlock)
    {
        if (unlock.Type == UnlockType.Doll) Doll ??= new Item?[WornSlots];
    }

    /// <summary>What a slot of the equipment takes, for a class.</summary>
    public static ItemType WornType(int slot, Class owner) => slot < WornTypes.Length ? WornTypes[slot] : ClassValues.Get(owner)!.SecondaryWeaponSlotType;

    /// <summary>Puts an item into the first free slot, or refuses.</summary>
    public void Store(Item item)
    {
        if (!TryStore(item)) throw new Refusal("your backpack is full");
    }

    public bool TryStore(Item item)
    {
        var free = Array.IndexOf(Backpack, null);
        if (free >= 0) Backpack[free] = item;
        return free >= 0;
    }
}

partial class Hero
{
    public Bags Bags => Part<Bags>();
}
