namespace KestroGames.Content;

/// <summary>Words that belong to a picture itself: posters, coins, signs of the town. Only films are written in the player's language; else what is translated is written by the screens.</summary>
public static class Lettering
{
    static readonly Lazy<SKTypeface> Face = new(() =>
    {
        using var data = SKData.CreateCopy(Tallowby.Bold);
        return SKTypeface.FromData(data);
    });

    public static double Measure(string text, double size)
    {
        using var font = new SKFont(Face.Value, (float)size);
        return font.MeasureText(text);
    }

    /// <summary>The letters' outlines, centred on x = 0, with the baseline at y = 0.</summary>
    public static SKPath Outline(string text, double size)
    {
        using var font = new SKFont(Face.Value, (float)size) { Subpixel = true, Hinting = SKFontHinting.None };
        return font.GetTextPath(text, new SKPoint(-font.MeasureText(text) / 2, 0));
    }

    /// <param name="align">0 begins at x, .5 is centred on it, 1 ends there.</param>
    /// <param name="outline">Width of the ink around each letter.</param>
    public static void Text(this Pen pen, string text, double x, double y, double size, SKColor colour, double align = .5, double outline = 0)
    {
        using var font = new SKFont(Face.Value, (float)size) { Subpixel = true, Hinting = SKFontHinting.None };
        using var path = font.GetTextPath(text, new SKPoint((float)(x - font.MeasureText(text) * align), (float)y));
        if (outline > 0) pen.At(0, outline * .3, () => pen.Stroke(path, outline * 2, Tone.Ink));
        pen.Fill(path, colour);
    }
}
