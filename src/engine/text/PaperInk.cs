namespace KestroGames.Engine;

/// <summary>The same texts stand on dark and on light ground, but their colours were chosen for dark.</summary>
public static class PaperInk
{
    const float Bright = 0.42f, White = 0.9f, Readable = 0.33f, Colourless = 0.12f;

    /// <summary>White marks what matters; on paper brick red does.</summary>
    static readonly Color highlight = Color.Parse("#8C3213");

    /// <summary>A colour of the same hue that can be read on paper.</summary>
    public static Color For(Color color)
    {
        float light = 0.2126f * color.R + 0.7152f * color.G + 0.0722f * color.B;
        if (light <= Bright) return color;
        bool colourless = MathF.Max(color.R, MathF.Max(color.G, color.B)) - MathF.Min(color.R, MathF.Min(color.G, color.B)) < Colourless;
        return colourless && light > White ? highlight with { A = color.A } : color * (Readable / light);
    }
}
