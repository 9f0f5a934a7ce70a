namespace KestroGames.PracticeWorld;

/// <summary>What the hero wears and carries.</summary>
sealed class Bags : Part, IHoldsItems, IGivesBonuses
{
    public const int WornSlots = 10, BackpackSlots = 5, LargestChest = 45;
    public const string NoRoom = "your backpack is full";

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

    public bool IsFull => !Backpack.Contains(null);

    /// <summary>What a slot of the equipment takes, for a class.</summary>
    public static ItemType WornType(int slot, Class owner) => slot < WornTypes.Length ? WornTypes[slot] : owner.GetSecondarySlotType();

    /// <summary>The power of an enchantment in a set of equipment; 0 without it. Of two weapons the first counts.</summary>
    public static int Enchantment(Item?[] worn, EnchantmentType type) => Array.Find(worn, item => item?.Type == type.ToItemType())?.EnchantmentPower ?? 0;

    public int Enchantment(EnchantmentType type) => Enchantment(Worn, type);

    /// <summary>What the worn runes of a kind give together.</summary>
    public int Runes(RuneAttributeType type) => CalculatedStats.GetRuneBonus(Worn.OfType<Item>(), type);

    public override void Open(Unlock unlock)
    {
        if (unlock.Type == UnlockType.Doll) Doll ??= new Item?[WornSlots];
    }

    /// <summary>Gives the chest so many slots; it never shrinks.</summary>
    public void EnlargeChest(int slots)
    {
        int missing = BackpackSlots + Math.Min(slots, LargestChest) - Backpack.Length;
        if (missing > 0) Backpack = [.. Backpack, .. new Item?[missing]];
    }

    /// <summary>Puts an item into the first free slot, or refuses.</summary>
    public void Store(Item item)
    {
        if (!TryStore(item)) throw new Refusal(NoRoom);
    }

    public bool TryStore(Item item)
    {
        int free = Array.IndexOf(Backpack, null);
        if (free >= 0) Backpack[free] = item;
        return free >= 0;
    }

    public Slot? SlotAt(DragDropArea area, int index) => area switch
    {
        DragDropArea.Inventory => new Slot(area, Worn, index, Me.Character.Class),
        DragDropArea.Doll when Doll != null => new Slot(area, Doll, index, Me.Character.Class),
        DragDropArea.Backpack when index < BackpackSlots => new Slot(area, Backpack, index),
        DragDropArea.FortressChest => new Slot(area, Backpack, BackpackSlots + index),
        _ => null,
    };

    public void AddTo(Bonuses bonuses)
    {
        bonuses.QuestGold += Runes(RuneAttributeType.AdventureGoldBonus);
        bonuses.QuestExperience += Runes(RuneAttributeType.AdventureXpBonus);
    }

    public override void Write(playersaveDataType save) => save.stashcount = Backpack.Length - BackpackSlots;
}

partial class Hero
{
    public Bags Bags => Part<Bags>();
}
