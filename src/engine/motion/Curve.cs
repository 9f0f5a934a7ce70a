namespace KestroGames.Engine;

/// <summary>A value over time, smooth between its keys. Written "0:0 0.5:1 1:0" in templates.</summary>
public sealed class Curve(params (float Time, float Value)[] keys)
{
    public IReadOnlyList<(float Time, float Value)> Keys { get; } = keys.OrderBy(k => k.Time).ToArray();

    public float At(float time)
    {
        if (Keys.Count == 0) return 0;
        if (time <= Keys[0].Time) return Keys[0].Value;
        for (int i = 1; i < Keys.Count; i++)
        {
            if (time > Keys[i].Time) continue;
            var a = Keys[i - 1];
            var b = Keys[i];
            float t = (time - a.Time) / MathF.Max(1e-6f, b.Time - a.Time);
            return a.Value + (b.Value - a.Value) * t * t * (3 - 2 * t);
        }
        return Keys[^1].Value;
    }

    /// <summary>The same, but the curve begins anew behind its last key.</summary>
    public float AtRepeated(float time)
    {
        if (Keys.Count < 2) return At(time);
        float start = Keys[0].Time;
        float length = Keys[^1].Time - start;
        float within = (time - start) % length;
        return At(start + (within < 0 ? within + length : within));
    }
}
