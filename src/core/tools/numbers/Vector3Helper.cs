namespace KestroGames.Core.Tools;

public static class Vector3Helper
{
    /// <summary>A scale that breathes. Each seed has a beat of its own.</summary>
    public static Vector3 Wobble(float seed) => new(1 + 0.1f * MathF.Sin(10 * seed + 2.5f * Time.RealWave));
}
