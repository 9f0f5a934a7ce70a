namespace KestroGames.Core.Tools;

public static class MathHelper
{
    /// <summary>Maps a value from one range to another and holds it within.</summary>
    public static float Map(float value, float minIn, float maxIn, float minOut, float maxOut) =>
        (Math.Clamp(value, minIn, maxIn) - minIn) / (maxIn - minIn) * (maxOut - minOut) + minOut;
}
