namespace KestroGames.Engine;

/// <summary>The same texts stand on dark and on light ground, but their colours were chosen for dark.</summary>
public static class PaperInk
{
    const float Bright = 0.42f, White = 0.9f, Readable = 0.33f, Colourless = 0.12f, Pale = 0.72f;

    /// <summary>White marks what matters; on paper brick red does.</summary>
    static readonly Color highlight = Color.Parse("#8C3213");

    /// <summary>A colour of the same hue that can be read on paper.</summary>
    public static Color For(Color color)
    {
        float light = Light(color);
        if (light <= Bright) return color;
        bool colourless = MathF.Max(color.R, MathF.Max(color.G, color.B)) - MathF.Min(color.R, MathF.Min(color.G, color.B)) < Colourless;
        return colourless && light > White ? highlight with { A = color.A } : color * (Readable / light);
    }

    /// <summary>Outlined texts stand on buttons and ribbons too. Red is as dark as these, so that only its outline would be seen there.</summary>
    public static Color Outlined(Color color)
    {
        float light = Light(color);
        bool isRed = light < Pale && MathF.Max(color.G, color.B) < color.R * 0.6f;
        return isRed ? Color.Lerp(color, Color.White with { A = color.A }, (Pale - light) / (1 - light)) : color;
    }

    static float Light(Color color) => 0.2126f * color.R + 0.7152f * color.G + 0.0722f * color.B;
}
