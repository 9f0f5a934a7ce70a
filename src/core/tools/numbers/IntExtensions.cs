namespace KestroGames.Core.Tools;

public static class IntExtensions
{
    const string hexChars = "0123456789ABCDEF";

    /// <summary>Below 0 the last index, above the end from the beginning.</summary>
    public static int Wrap(this int value, int max) => value < 0 ? max - 1 : value % max;

    /// <summary>Two digits, at most "FF".</summary>
    public static string ToHex(this int d)
    {
        d = Math.Min(d, byte.MaxValue);
        return $"{hexChars[d >> 4]}{hexChars[d & 15]}";
    }
}
