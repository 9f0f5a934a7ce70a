namespace KestroGames.Varnquist.Models;

/// <summary>A thing that a character can own, wear, sell or receive. A plain value: nothing changes it once it is built.</summary>
public sealed class Item
{
    const int EmptySocket = 1;
    const int FirstGemOfAKind = 10;
    const int FirstEpicPicture = 50;
    const int FirstLegendaryPicture = 100;
    const int LastPotion = 16;
    public const int FirstFruit = 31;

    public Item(ItemType type, int index, int color, Class characterClass) : this(new ItemIdentifier(type, index, color, characterClass)) { }

    /// <summary>An item that is only looked at.</summary>
    public Item(ItemIdentifier identifier) => Identifier = identifier;

    /// <summary>A weapon or shield in a fight.</summary>
    public Item(ItemType type, long rawPicIndex, long color, int[] attributeTypes, int[] attributeValues)
        : this(new ItemIdentifier(type, GetPicIndex(rawPicIndex), color, GetClassTypeFromPicIndex(rawPicIndex)))
    {
        RawPicIndex = rawPicIndex;
        AttributeTypes = attributeTypes;
        AttributeValues = attributeValues;
    }

    public Item(ItemType type, long rawPicIndex, int minDamage, int maxDamage, int[] attributeTypes, int[] attributeValues)
        : this(type, rawPicIndex,
            GetColor(minDamage, maxDamage, attributeTypes, attributeValues, (int)type, GetPicIndex(rawPicIndex)), attributeTypes, attributeValues)
    {
        MinDamage = minDamage;
        MaxDamage = maxDamage;
    }

    public Item(ItemType type, long rawPicIndex, int minDamage, int maxDamage, long coins, long mushrooms, int[] attributeTypes, int[] attributeValues,
        int socket, int socketPower, byte enchantmentType, short enchantmentPower, int upgradeLevel, int itemQualityLevel)
        : this(type, rawPicIndex, minDamage, maxDamage, attributeTypes, attributeValues)
    {
        Coins = coins;
        Mushrooms = mushrooms;
        Socket = socket;
        SocketPower = socketPower;
        EnchantmentType = (EnchantmentType)enchantmentType;
        EnchantmentPower = enchantmentPower;
        UpgradeLevel = upgradeLevel;
        ItemQualityLevel = itemQualityLevel;
    }

    public ItemIdentifier Identifier { get; }
    public EnchantmentType EnchantmentType { get; set; }
    public short EnchantmentPower { get; set; }
    public int UpgradeLevel { get; set; }
    public int Socket { get; set; }

    /// <summary>The picture number as the server sends it.</summary>
    public long RawPicIndex { get; }

    /// <summary>The armour, in anything but a weapon.</summary>
    public int MinDamage { get; }

    public int MaxDamage { get; }
    public long Coins { get; set; }
    public long Mushrooms { get; set; }
    public int[] AttributeTypes { get; } = new int[3];
    public int[] AttributeValues { get; } = new int[3];
    public int SocketPower { get; set; }
    public int ItemQualityLevel { get; set; }
    public ItemTags Tags { get; set; }

    public ItemType Type => Identifier.Type;
    public long Index => Identifier.Index;
    public long Color => Identifier.Color;
    public Class Class => Identifier.Class;

    /// <summary>The look in a fight, where a bard's instrument is drawn as a weapon.</summary>
    public ItemIdentifier FightWeaponIdentifier => Type.IsBardInstrument() ? new(Index > 0 ? ItemType.Weapon : ItemType.None, Index, Color, Class) : Identifier;

    public bool IsEnchanted => Type != ItemType.Shield && EnchantmentType != EnchantmentType.None;

    /// <summary>What the gem boosts: one attribute, all (5), or constitution and the owner's main attribute (6). None without a gem of a kind.</summary>
    public AttributeType GemType => Socket >= FirstGemOfAKind ? (AttributeType)(Socket % 10) : AttributeType.None;

    public bool HasSocket => Socket > 0;
    public bool HasGem => Socket > EmptySocket;
    public int AverageDamage => (int)MathF.Round((MinDamage + MaxDamage) * 0.5f);

    /// <summary>True also for nothing and for what only fights show.</summary>
    public bool IsEquipment => Type <= ItemType.Talisman;

    public bool IsEpic => IsEquipment && Index is >= FirstEpicPicture and < FirstLegendaryPicture;
    public bool IsLegendary => IsEquipment && Index >= FirstLegendaryPicture;
    public bool HasNoSellValue => Coins == 0 && Mushrooms == 0 && Type.IsEquippable();
    public bool HasSaleValue => Coins > 0 || Mushrooms > 0 || (UpgradeLevel >= 1 && !(Type == ItemType.Weapon && Coins == 0));
    public bool IsPotion => Type == ItemType.Potion && Index <= LastPotion;
    public bool IsFruit => Type == ItemType.Egg && Index >= FirstFruit;
    public bool HasRune => AttributeTypes.Any(code => code.IsRuneAttribute());

    /// <summary>
    /// Jewellery suits everybody; the rest suits the class of its pictures and those who wield such weapons, wear such armour or carry a shield.
    /// </summary>
    public bool IsEquippableByClass(Class characterClass)
    {
        if (characterClass == Class.None || !Type.IsEquippable()) return false;
        if (!Type.IsClassSpecific() || Class == characterClass) return true;
        if (!ClassValues.TryGet(characterClass, out var values)) return false;
        return Type switch
        {
            ItemType.Weapon => Class == values.WeaponClass,
            ItemType.Shield => values.SecondaryWeaponSlotType == ItemType.Shield,
            _ => Class == values.ArmorClass,
        };
    }

    /// <summary>Whether both items are worth the same and look alike. Owners are told by reference instead.</summary>
    public bool Equals(Item? compare) => compare != null
        && Identifier.Equals(compare.Identifier)
        && (EnchantmentType, EnchantmentPower, UpgradeLevel) == (compare.EnchantmentType, compare.EnchantmentPower, compare.UpgradeLevel)
        && (MinDamage, MaxDamage, Coins, Mushrooms, Socket) == (compare.MinDamage, compare.MaxDamage, compare.Coins, compare.Mushrooms, compare.Socket)
        && AttributeTypes.AsSpan().SequenceEqual(compare.AttributeTypes)
        && AttributeValues.AsSpan().SequenceEqual(compare.AttributeValues);

    /// <summary>The same item in another look.</summary>
    public Item WithPicture(long rawPicIndex) => new(Type, rawPicIndex, MinDamage, MaxDamage, Coins, Mushrooms, AttributeTypes, AttributeValues,
        Socket, SocketPower, (byte)EnchantmentType, EnchantmentPower, UpgradeLevel, ItemQualityLevel)
    { Tags = Tags };

    public static long GetPicIndex(long rawPicIndex) => rawPicIndex % 1000;
    public static Class GetClassTypeFromPicIndex(long rawPicIndex) => (rawPicIndex / 1000 + 1).ToClass();

    /// <summary>The colour variant of a picture, drawn from the item's values.</summary>
    public static long GetColor(long minDamage, long maxDamage, int[] attributTypes, int[] attributValues, int itemType, long index)
    {
        const int variants = 5;
        if (itemType > (int)ItemType.Ring) return 0;
        if (index >= FirstEpicPicture) return 1;
        long sum = minDamage + maxDamage + attributTypes.Take(3).Sum(v => (long)v) + attributValues.Take(3).Sum(v => (long)v);
        return (int)sum % variants + 1;
    }
}
