/*
 * Looks up colour and alpha separately in two key lists that are searched in list order and not
 * sorted, so keys must be added by rising time.
 */
namespace KestroGames.Engine;

/// <summary>A colour over time, with keys of their own for alpha.</summary>
public sealed class Gradient
{
    public List<(float Time, Color Color)> Colors { get; } = [];
    public List<(float Time, float Alpha)> Alphas { get; } = [];

    public Color At(float time)
    {
        var color = Between(Colors, time, Color.White, Color.Lerp);
        // Without alpha keys the colour keeps its own alpha.
        return color.WithAlpha(Between(Alphas, time, color.A, float.Lerp));
    }

    static T Between<T>(List<(float Time, T Value)> keys, float time, T none, Func<T, T, float, T> mix)
    {
        if (keys.Count == 0) return none;
        if (time <= keys[0].Time) return keys[0].Value;
        for (int i = 1; i < keys.Count; i++)
            if (time <= keys[i].Time)
                return mix(keys[i - 1].Value, keys[i].Value, (time - keys[i - 1].Time) / MathF.Max(1e-6f, keys[i].Time - keys[i - 1].Time));
        return keys[^1].Value;
    }
}
