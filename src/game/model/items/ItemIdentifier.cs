namespace KestroGames.Varnquist.Models;

/// <summary>The look of an item: names its picture and tells when two items look alike.</summary>
public readonly struct ItemIdentifier(ItemType type, long index, long color, Class _class) : IEquatable<ItemIdentifier>
{
    public ItemIdentifier(ItemType type, long index) : this(type, index, 0, Class.Warrior) { }

    /// <summary>Reads a picture key; what cannot be read gives an invalid identifier.</summary>
    public ItemIdentifier(string stringIdentifier) : this(ItemType.None, 0) { } // shell

    public ItemType Type { get; } = type;
    public long Index { get; } = index;
    public long Color { get; } = color;
    public Class Class { get; } = _class;

    public bool IsInvalid => Type == ItemType.None;
    public int RawPicIndex => (int)(Index + (long)Class * 1000 - 1000);

    /// <summary>Whether colour and class belong to the look.</summary>
    public static bool HasFourValues(int intType, long index) => default; // shell

    public bool Equals(ItemIdentifier other) => default; // shell
    public override bool Equals(object? other) => other is ItemIdentifier identifier && Equals(identifier);
    public override int GetHashCode() => default; // shell
    public override string ToString() => ""; // shell
}
