namespace KestroGames.Varnquist.Network.Responses;

/// <summary>A number list from the wire, read within its length: what lies beyond it is 0.</summary>
public readonly struct Numbers
{
    readonly long[]? values;
    readonly int start;

    public Numbers(long[]? values) : this(values, 0, values?.Length ?? 0) { }

    Numbers(long[]? values, int start, int count)
    {
        this.values = values;
        this.start = start;
        Count = count;
    }

    /// <summary>Whether the message came and was a number list.</summary>
    public bool Exists => values is not null;

    public int Count { get; }

    public long this[int index] => (uint)index < (uint)Count ? values![start + index] : 0;

    public int Int(int index) => ResponseHelper.AsInt(this[index]);

    public bool Flag(int index) => ResponseHelper.AsBool(this[index]);

    /// <summary>The stretch that begins at an index.</summary>
    public Numbers From(int index, int count = int.MaxValue)
    {
        index = Math.Clamp(index, 0, Count);
        return new Numbers(values, start + index, Math.Clamp(count, 0, Count - index));
    }

    /// <summary>The whole groups of a size, one after the other; a rest that fills none is left out.</summary>
    public IEnumerable<Numbers> Groups(int size)
    {
        for (int index = 0; index + size <= Count; index += size) yield return From(index, size);
    }

    public long[] ToArray() => values?.AsSpan(start, Count).ToArray() ?? [];
}
