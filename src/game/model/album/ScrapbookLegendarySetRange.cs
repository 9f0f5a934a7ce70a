namespace KestroGames.Varnquist.ScrapbooksModel;

/// <summary>The legendary items of some sets, as far as the album shows them: weapons of every class, the warriors' shield,
/// armour for the own character and three pieces of jewellery.</summary>
public sealed class ScrapbookLegendarySetRange : IScrapbookRange
{
    public const int FirstSet = 100;

    /// <summary>Sets, and so places in a block of the list.</summary>
    public const int BlockLength = 16;

    /// <summary>Items for a class come first, with a block for each class.</summary>
    public const int ClassBlocks = 3;
    public const int FirstJewelIndex = BlockLength * ClassBlocks * (int)ItemType.Belt;

    static readonly Class[] classes = [Class.Warrior, Class.Mage, Class.Scout];

    readonly List<int> sets = [];
    readonly Dictionary<int, HashSet<ItemType>> typesPerSetToExclude = [];
    readonly List<int> indices = [];
    int excludedEntries;
    Class indicesClass;

    public IReadOnlyDictionary<int, HashSet<ItemType>> TypesPerSetToExclude => typesPerSetToExclude;
    public int StartIndex => 0;
    public int Total => ((List<int>)GetIndices()).Count - excludedEntries;
    public int Found { get; set; }

    /// <param name="typesToExclude">Items that the set does not have.</param>
    public ScrapbookLegendarySetRange AddSet(int setId, params ItemType[] typesToExclude)
    {
        sets.Add(setId - FirstSet);
        typesPerSetToExclude[setId] = [.. typesToExclude];
        excludedEntries += typesToExclude.Length + (typesToExclude.Contains(ItemType.Weapon) ? classes.Length - 1 : 0);
        return this;
    }

    public IEnumerable<int> GetIndices()
    {
        var own = ScrapbookHelper.OwnArmorClass;
        if (indices.Count > 0 && indicesClass == own) return indices;
        indicesClass = own;
        indices.Clear();
        foreach (int set in sets)
        {
            foreach (var weaponClass in classes) indices.Add(GetLegendaryIndex(set, ItemType.Weapon, weaponClass));
            indices.Add(GetLegendaryIndex(set, ItemType.Shield, Class.Warrior));
            for (var piece = ItemType.Armor; piece <= ItemType.Belt; piece++) indices.Add(GetLegendaryIndex(set, piece, own));
            for (var jewel = ItemType.Necklace; jewel <= ItemType.Talisman; jewel++) indices.Add(GetLegendaryIndex(set, jewel, Class.Warrior));
        }
        return indices;
    }

    /// <summary>The place of an item in the server's list.</summary>
    public static int GetLegendaryIndex(int set, ItemType itemType, Class itemClass) => set + (itemType >= ItemType.Necklace
        ? FirstJewelIndex + BlockLength * (itemType - ItemType.Necklace)
        : BlockLength * (ClassBlocks * (itemType - ItemType.Weapon) + (itemClass - Class.Warrior)));

    /// <summary>The item at a place.</summary>
    public static ItemIdentifier GetItem(int index)
    {
        var (block, set) = Math.DivRem(index, BlockLength);
        return index >= FirstJewelIndex
            ? new(ItemType.Necklace + block - FirstJewelIndex / BlockLength, FirstSet + set, 1, Class.Warrior)
            : new(ItemType.Weapon + block / ClassBlocks, FirstSet + set, 1, classes[block % ClassBlocks]);
    }
}
