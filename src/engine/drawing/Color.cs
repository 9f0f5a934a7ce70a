/*
 * Holds a colour as four floats, with blending, multiplying and conversion to Skia and to hex
 * text. Arithmetic leaves values unclamped, so they may pass 1 on the way; Byte limits them when
 * they become 8-bit channels.
 */
using System.Globalization;

namespace KestroGames.Engine;

/// <summary>Red, green, blue and alpha, usually 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    /// <summary>
    /// White without alpha, so a blend from here to White stays white: halfway gives 1, 1, 1, 0.5.
    /// </summary>
    public static readonly Color Clear = new(1, 1, 1, 0);

    public Color WithAlpha(float alpha) => this with { A = alpha };

    public static Color Lerp(Color from, Color to, float t) => new(
        from.R + (to.R - from.R) * t, from.G + (to.G - from.G) * t, from.B + (to.B - from.B) * t, from.A + (to.A - from.A) * t);

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);
    /// <summary>
    /// Alpha is left as it is, so a factor changes brightness but not opacity.
    /// </summary>
    public static Color operator *(Color a, float factor) => new(a.R * factor, a.G * factor, a.B * factor, a.A);

    public SKColor ToSkia(float alpha = 1) => new(Byte(R), Byte(G), Byte(B), Byte(A * alpha));

    /// <summary>"RRGGBB" or "RRGGBBAA".</summary>
    public string ToHex() => A >= 1 ? $"{Byte(R):X2}{Byte(G):X2}{Byte(B):X2}" : $"{Byte(R):X2}{Byte(G):X2}{Byte(B):X2}{Byte(A):X2}";

    /// <summary>"#RRGGBB", "#RRGGBBAA" (also without "#"), "black" or "white".</summary>
    public static bool TryParse(string text, out Color color)
    {
        // Text that fails to parse leaves all four channels at zero, unlike Clear.
        color = text switch { "white" => White, "black" => Black, _ => default };
        if (text is "white" or "black") return true;
        var digits = text.AsSpan().TrimStart('#');
        if (digits.Length is not (6 or 8) || !uint.TryParse(digits, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out uint value))
            return false;
        // Six digits get full alpha as the lowest byte: FF8000 becomes FF8000FF, so both lengths
        // are split alike.
        if (digits.Length == 6) value = value << 8 | 0xFF;
        color = new((value >> 24) / 255f, (value >> 16 & 255) / 255f, (value >> 8 & 255) / 255f, (value & 255) / 255f);
        return true;
    }

    public static Color Parse(string text) =>
        TryParse(text, out var color) ? color : throw new FormatException($"\"{text}\" is no colour");

    /// <summary>
    /// The added half rounds to the nearest step, as the cast cuts off: 0.5 gives 128.
    /// </summary>
    static byte Byte(float value) => (byte)(Math.Clamp(value, 0, 1) * 255 + 0.5f);
}
