namespace KestroGames.Varnquist.Models;

/// <summary>A thing that a character can own, wear, sell or receive. A plain value: nothing changes it once it is built.</summary>
public sealed class Item
{
    public Item(ItemType type, int index, int color, Class _class) : this(new ItemIdentifier(type, index, color, _class)) { }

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
        : this(type, rawPicIndex, GetColor(minDamage, maxDamage, attributeTypes, attributeValues, (int)type, GetPicIndex(rawPicIndex)), attributeTypes, attributeValues)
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

    public ItemIdentifier FightWeaponIdentifier => Identifier; // shell
    public bool IsEnchanted => default; // shell
    public AttributeType GemType => default; // shell
    public bool HasSocket => default; // shell
    public bool HasGem => default; // shell
    public int AverageDamage => default; // shell
    public bool IsEquipment => default; // shell
    public bool IsEpic => default; // shell
    public bool IsLegendary => default; // shell
    public bool HasNoSellValue => default; // shell
    public bool HasSaleValue => default; // shell
    public bool IsPotion => default; // shell
    public bool IsFruit => default; // shell
    public bool HasRune => default; // shell

    public bool IsEquippableByClass(Class characterClass) => default; // shell

    /// <summary>Whether both items are worth the same and look alike. Owners are told by reference instead.</summary>
    public bool Equals(Item? compare) => ReferenceEquals(this, compare); // shell

    public static long GetPicIndex(long rawPicIndex) => rawPicIndex % 1000;
    public static Class GetClassTypeFromPicIndex(long rawPicIndex) => (Class)(rawPicIndex / 1000 + 1); // shell

    public static long GetColor(long minDamage, long maxDamage, int[] attributTypes, int[] attributValues, int itemType, long index) => default; // shell
}
