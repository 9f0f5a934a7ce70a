namespace KestroGames.Engine;

/// <summary>A recolouring: four rows of factors for red, green, blue, alpha and a constant. Equal ones share kept pictures, so callers
/// round their values with <see cref="Round"/>.</summary>
sealed class ColorMatrix : IEquatable<ColorMatrix>
{
    const int MostTints = 512;

    static readonly Dictionary<Color, ColorMatrix> tints = [];

    readonly float[] rows;
    readonly int hash;
    SKColorFilter? filter;

    public ColorMatrix(params float[] rows)
    {
        this.rows = rows;
        var code = new HashCode();
        foreach (float value in rows) code.Add(value);
        hash = code.ToHashCode();
    }

    public SKColorFilter Filter => filter ??= SKColorFilter.CreateColorMatrix(rows);

    public static float Round(float value) => MathF.Round(value * 32) / 32;

    /// <summary>Multiplies red, green and blue; null when that changes nothing.</summary>
    public static ColorMatrix? Tint(in Color color)
    {
        if (color is { R: 1, G: 1, B: 1 }) return null;
        var key = new Color(Round(color.R), Round(color.G), Round(color.B));
        if (tints.TryGetValue(key, out var known)) return known;
        if (tints.Count >= MostTints) tints.Clear();
        return tints[key] = new(key.R, 0, 0, 0, 0, 0, key.G, 0, 0, 0, 0, 0, key.B, 0, 0, 0, 0, 0, 1, 0);
    }

    /// <summary>Shades of one colour, by brightness; beyond <paramref name="share"/> 1 nothing is left of the old colours.</summary>
    public static ColorMatrix Gray(in Color light, float share = 1)
    {
        const float Red = 0.30f, Green = 0.59f, Blue = 0.11f;
        float own = 1 - share;
        return new(
            own + Red * light.R * share, Green * light.R * share, Blue * light.R * share, 0, 0,
            Red * light.G * share, own + Green * light.G * share, Blue * light.G * share, 0, 0,
            Red * light.B * share, Green * light.B * share, own + Blue * light.B * share, 0, 0,
            0, 0, 0, 1, 0);
    }

    /// <summary>Turns the hue by degrees, then changes saturation and brightness.</summary>
    public static ColorMatrix Hsv(float degrees, float saturation, float brightness)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        float u = saturation * cos, w = saturation * sin, v = brightness;
        return new(
            v * (0.299f + 0.701f * u + 0.168f * w), v * (0.587f - 0.587f * u + 0.330f * w), v * (0.114f - 0.114f * u - 0.497f * w), 0, 0,
            v * (0.299f - 0.299f * u - 0.328f * w), v * (0.587f + 0.413f * u + 0.035f * w), v * (0.114f - 0.114f * u + 0.292f * w), 0, 0,
            v * (0.299f - 0.300f * u + 1.250f * w), v * (0.587f - 0.588f * u - 1.050f * w), v * (0.114f + 0.886f * u - 0.203f * w), 0, 0,
            0, 0, 0, 1, 0);
    }

    /// <summary>One colour in the shape of the picture.</summary>
    public static ColorMatrix Flat(in Color color) => new(0, 0, 0, 0, color.R, 0, 0, 0, 0, color.G, 0, 0, 0, 0, color.B, 0, 0, 0, 1, 0);

    /// <summary>Two recolourings, one after the other.</summary>
    public static ColorMatrix? Join(ColorMatrix? first, ColorMatrix? then)
    {
        if (first == null || then == null) return first ?? then;
        float[] joined = new float[20];
        for (int row = 0; row < 4; row++)
            for (int column = 0; column < 5; column++)
            {
                float sum = column == 4 ? then.rows[row * 5 + 4] : 0;
                for (int i = 0; i < 4; i++) sum += then.rows[row * 5 + i] * first.rows[i * 5 + column];
                joined[row * 5 + column] = sum;
            }
        return new(joined);
    }

    public bool Equals(ColorMatrix? other) => ReferenceEquals(this, other) || (other != null && hash == other.hash && rows.AsSpan().SequenceEqual(other.rows));
    public override bool Equals(object? other) => Equals(other as ColorMatrix);
    public override int GetHashCode() => hash;
}
