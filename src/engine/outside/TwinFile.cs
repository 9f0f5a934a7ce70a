namespace KestroGames.Engine;

/// <summary>
/// A file that must not get lost. It lies on the disk twice: while one of the two is missing or damaged the other is read, and the next writing mends both.
/// </summary>
/// <param name="onlyOwner">Nobody else on this machine may read it.</param>
sealed class TwinFile(string name, bool onlyOwner = false)
{
    readonly string twin = name + ".twin";

    /// <summary>Both, as far as they can be read: the newer first.</summary>
    public IEnumerable<byte[]> Read() => new[] { Files.ReadBytes(name), Files.ReadBytes(twin) }.OfType<byte[]>();

    /// <summary>Both are there and alike.</summary>
    public bool IsWhole => Read().ToArray() is [var first, var second] && first.AsSpan().SequenceEqual(second);

    /// <summary>False when the disk refused.</summary>
    public bool Write(byte[] bytes) => Files.Write(name, bytes, onlyOwner) && Files.Write(twin, bytes, onlyOwner);

    public void Delete()
    {
        Files.Delete(twin);
        Files.Delete(name);
    }
}
