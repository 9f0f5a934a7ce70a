using System.Globalization;

namespace KestroGames.Engine;

enum TextUnit { Units, Em, Percent }

/// <summary>A length in a tag: "300", "0.5em" or "60%".</summary>
readonly record struct TextLength(float Value, TextUnit Unit)
{
    /// <param name="em">The font size here.</param>
    /// <param name="whole">What 100 % means here.</param>
    public float In(float em, float whole) => Unit switch
    {
        TextUnit.Em => Value * em,
        TextUnit.Percent => Value / 100 * whole,
        _ => Value,
    };

    public static TextLength? Parse(ReadOnlySpan<char> text)
    {
        var unit = TextUnit.Units;
        if (text.EndsWith("em")) unit = TextUnit.Em;
        else if (text.EndsWith("%")) unit = TextUnit.Percent;
        return float.TryParse(text.TrimEnd("px em%"), NumberStyles.Float, CultureInfo.InvariantCulture, out float value) && float.IsFinite(value)
            ? new(value, unit)
            : null;
    }
}
