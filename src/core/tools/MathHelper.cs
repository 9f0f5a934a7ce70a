namespace KestroGames.Core.Tools;

public static class MathHelper
{
    /// <summary>Maps a value from one range to another and holds it within.</summary>
    public static float Map(float value, float minIn, float maxIn, float minOut, float maxOut) =>
        (Math.Clamp(value, minIn, maxIn) - minIn) / (maxIn - minIn) * (maxOut - minOut) + minOut;

    /// <summary>Below 0 the last index, above the end from the beginning.</summary>
    public static int Wrap(this int value, int max) => value < 0 ? max - 1 : value % max;

    /// <summary>Two upper-case hexadecimal digits, at most "FF".</summary>
    public static string ToHex(this int d) => Math.Min(d, 255).ToString("X2");

    /// <summary>A scale that breathes.</summary>
    public static Vector3 Wobble(float seed) => new(1 + 0.1f * MathF.Sin(10 * seed + 2.5f * (float)Time.Real));
}
