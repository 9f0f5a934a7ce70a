namespace KestroGames.Engine;

/// <summary>
/// A file that must not get lost. It lies on the disk twice: while one of the two is missing or damaged the other is read, and the next writing mends both.
/// </summary>
/// <param name="onlyOwner">Nobody else on this machine may read it.</param>
sealed class TwinFile(string name, bool onlyOwner = false)
{
    readonly string[] both = [name, name + ".twin"];

    /// <summary>Those that are there, and that the system did not let us read.</summary>
    readonly HashSet<string> closed = [];

    /// <summary>One of them was there and could not be read the last time. What it held nobody knows.</summary>
    public bool IsClosed => closed.Count > 0;

    /// <summary>False when it is there and neither of the two can be read.</summary>
    public bool CanBeRead => Read().Length > 0 || !IsClosed;

    /// <summary>Both are there and alike.</summary>
    public bool IsWhole => Read() is [var first, var second] && first.AsSpan().SequenceEqual(second);

    /// <summary>Both, as far as they can be read.</summary>
    public byte[][] Read()
    {
        closed.Clear();
        var found = new List<byte[]>();
        foreach (string one in both)
            if (!Files.TryRead(one, out byte[]? bytes)) closed.Add(one);
            else if (bytes != null) found.Add(bytes);
        return [.. found];
    }

    /// <summary>False when the disk refused. One that could not be read is put aside: the other was enough to go on with, but may be the older one.</summary>
    public bool Write(byte[] bytes) =>
        both.All(one => (!closed.Contains(one) || (Files.PutAside(one) && closed.Remove(one))) && Files.Write(one, bytes, onlyOwner));

    public void Delete()
    {
        foreach (string one in both.Reverse()) Files.Delete(one);
    }
}
