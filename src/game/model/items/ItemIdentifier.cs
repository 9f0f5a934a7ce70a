/*
 * Gives an item's look a comparable value and a text key that can be read back. ToString writes
 * the key and the string constructor reads it through Parse, so the two must keep the same order
 * of parts: type, index, colour, class. HasFourValues decides for both, and for Equals and
 * GetHashCode, whether colour counts. A change to its rule therefore changes keys, reading and
 * comparison together.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The look of an item: names its picture and tells when two items look alike.</summary>
public readonly struct ItemIdentifier(ItemType type, long index, long color, Class characterClass) : IEquatable<ItemIdentifier>
{
    const string Prefix = "itm";

    /// <summary>Necklaces and rings from here on have one colour and suit all classes.</summary>
    const int FirstUniqueJewel = 64;

    public ItemIdentifier(ItemType type, long index) : this(type, index, 0, Class.Warrior) { }

    /// <summary>Reads a picture key; what cannot be read gives an invalid identifier.</summary>
    public ItemIdentifier(string stringIdentifier) : this(ItemType.None, 0) => this = Parse(stringIdentifier);

    public ItemType Type { get; } = type;
    public long Index { get; } = index;
    public long Color { get; } = color;
    public Class Class { get; } = characterClass;

    public bool IsInvalid => Type == ItemType.None;
    /// <summary>
    /// Moves the index by 1000 for each class value above 1: index 5 stays 5 for class value 1 and
    /// becomes 1005 for class value 2.
    /// </summary>
    public int RawPicIndex => (int)(Index + (long)Class * 1000 - 1000);

    /// <summary>Whether colour and class belong to the look.</summary>
    public static bool HasFourValues(int intType, long index) =>
        intType <= (int)ItemType.Ring && (index < FirstUniqueJewel || intType is not ((int)ItemType.Necklace or (int)ItemType.Ring));

    bool FourValues => HasFourValues((int)Type, Index);

    public bool Equals(ItemIdentifier other) =>
        Type == other.Type && Index == other.Index && Class == other.Class && (!FourValues || Color == other.Color);

    public override bool Equals(object? other) => other is ItemIdentifier identifier && Equals(identifier);
    /// <summary>
    /// Leaves colour out under the same condition as Equals, so that equal identifiers get equal
    /// hashes.
    /// </summary>
    public override int GetHashCode() => (int)((long)Type * 100_000 + Index + (long)Class * 10_000 + (FourValues ? Color * 1000 : 0));

    /// <summary>The picture key.</summary>
    public override string ToString() => FourValues
        ? FormattableString.Invariant($"{Prefix}{(int)Type}_{Index}_{Color}_{(int)Class}")
        : FormattableString.Invariant($"{Prefix}{(int)Type}_{Index}_1");

    static ItemIdentifier Parse(string key)
    {
        // A key no longer than the prefix becomes empty text, which then fails as a missing type
        // instead of breaking the slice.
        string text = key.Length > Prefix.Length ? key[Prefix.Length..] : "";
        string[] parts = text.Split('_');

        // The comparison with the cast rejects numbers that do not fit an int, which the later
        // casts would silently cut.
        if (!TryRead(0, out long type) || type != (int)type) return Fail("bad/missing type (value 1)");
        if (type > (int)ItemType.Doll) return Fail("too large type index (value 1)");
        if (!TryRead(1, out long index)) return Fail("bad/missing index (value 2)");
        // Keys without colour and class end here, so a third part such as the written 1 is not
        // read.
        if (!HasFourValues((int)type, index)) return new((ItemType)type, index);
        if (!TryRead(2, out long color)) return Fail("bad/missing color (value 3)");
        if (!TryRead(3, out long number) || number != (int)number) return Fail("bad/missing class (value 4)");
        // An unexpected class is only logged; the identifier is still built with it.
        if (number is < (int)Class.Warrior or > (int)Class.Scout) Log.Warning($"Unexpected class (value no. 4) in '{text}': {number}");
        return new((ItemType)type, index, color, (Class)number);

        bool TryRead(int position, out long value)
        {
            value = 0;
            return position < parts.Length && long.TryParse(parts[position], NumberStyles.Integer, CultureInfo.InvariantCulture, out value);
        }

        ItemIdentifier Fail(string reason)
        {
            Log.Error($"Failed to convert '{text}' to item identifier: {reason}");
            return new(ItemType.None, 0);
        }
    }
}
