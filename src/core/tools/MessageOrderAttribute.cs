namespace KestroGames.Core.Tools;

/// <summary>
/// Where a wire record keeps a field. Positions count bytes of the record's image, in which entry n of the
/// "/"-separated content covers bytes 4n to 4n+3; <paramref name="amount"/> is the number of elements.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class MessageOrderAttribute(int firstIndex, int lastIndex, int amount) : Attribute
{
    /// <summary>A field of a single byte.</summary>
    public MessageOrderAttribute(int index) : this(index, index, 1) { }

    public int FirstIndex { get; } = firstIndex;
    public int LastIndex { get; } = lastIndex;
    public int Amount { get; } = amount;

    /// <summary>The entry in which the field begins.</summary>
    public int FirstSlot => FirstIndex / 4;

    /// <summary>How many entries one element spans; 0 where elements are smaller than an entry.</summary>
    public int ElementLongLength => Amount == 0 ? 0 : (LastIndex - FirstIndex + 1) / 4 / Amount;

    public bool IsInRange(int index) => FirstIndex <= index && index <= LastIndex;

    public int FirstIndexDelta(int index) => index - FirstIndex;
}
