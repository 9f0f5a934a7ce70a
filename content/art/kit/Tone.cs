namespace KestroGames.Content;

/// <summary>The palette, and how colours turn toward light and shade: never by mixing in black or white.</summary>
public static class Tone
{
    public static readonly SKColor Ink = Hex(0x2A1A12), Cool = Hex(0x3B2A5E), Warm = Hex(0xFFE7A8), Rim = Hex(0xA9CCFF);
    public static readonly SKColor Parchment = Hex(0xEAD9B0), DarkParchment = Hex(0xD2B67E), Wood = Hex(0x6E4526), DarkWood = Hex(0x4A2C17);
    public static readonly SKColor Gold = Hex(0xF0C042), DarkGold = Hex(0xB77A1E), Night = Hex(0x1B2440), Sea = Hex(0x2F7F79);
    public static readonly SKColor Brick = Hex(0xB5432F), Leaf = Hex(0x6FA03A), Plaster = Hex(0xEBD6A6), Stone = Hex(0xA79C8C), Slate = Hex(0x5B6B86);

    public static SKColor Hex(uint value) => new((byte)(value >> 16), (byte)(value >> 8), (byte)value);

    /// <summary>Opacity from 0 to 1.</summary>
    public static SKColor Fade(this SKColor colour, double opacity) => colour.WithAlpha(ToByte(opacity * 255));

    public static SKColor Mix(this SKColor from, SKColor to, double share) => new(
        ToByte(from.Red + (to.Red - from.Red) * share), ToByte(from.Green + (to.Green - from.Green) * share),
        ToByte(from.Blue + (to.Blue - from.Blue) * share), ToByte(from.Alpha + (to.Alpha - from.Alpha) * share));

    public static SKColor Times(this SKColor colour, double factor) =>
        new(ToByte(colour.Red * factor), ToByte(colour.Green * factor), ToByte(colour.Blue * factor), colour.Alpha);

    /// <summary>The shade of a surface in a scene: deeper and a little violet. 1 is a full shade band.</summary>
    public static SKColor Shade(this SKColor colour, double strength = 1) =>
        colour.Times(1 - .30 * strength).Mix(Cool.WithAlpha(colour.Alpha), Math.Min(1, .20 * strength));

    /// <summary>The lit side of a surface in a scene: a little brighter and toward warm yellow.</summary>
    public static SKColor Light(this SKColor colour, double strength = 1) =>
        colour.Times(1 + .06 * strength).Mix(Warm.WithAlpha(colour.Alpha), Math.Min(1, .30 * strength));

    /// <summary>Perceptual darkening for living things: brown and yellow turn red, green turns teal, blue turns violet.</summary>
    public static SKColor Darker(this SKColor colour, double share)
    {
        var (lightness, chroma, hue) = ToPerceptual(colour);
        double goal = chroma < .03 ? 300 : hue < 105 ? 22 : hue < 205 ? 185 : hue < 300 ? 290 : 350;
        return FromPerceptual(lightness * (1 - share), chroma * (1 + share * .35), Toward(hue, goal, share * (hue < 105 ? 45 : 50)), colour.Alpha);
    }

    /// <summary>Perceptual lightening: every colour turns a little toward yellow.</summary>
    public static SKColor Lighter(this SKColor colour, double share)
    {
        var (lightness, chroma, hue) = ToPerceptual(colour);
        return FromPerceptual(lightness + (1 - lightness) * share, chroma * (1 - share * .45), Toward(hue, 88, share * 45), colour.Alpha);
    }

    /// <summary>Lightness, chroma and hue in degrees of the OKLCH space.</summary>
    public static (double Lightness, double Chroma, double Hue) ToPerceptual(SKColor colour)
    {
        double red = ToLinear(colour.Red / 255.0);
        double green = ToLinear(colour.Green / 255.0);
        double blue = ToLinear(colour.Blue / 255.0);
        double l = Math.Cbrt(.4122214708 * red + .5363325363 * green + .0514459929 * blue);
        double m = Math.Cbrt(.2119034982 * red + .6806995451 * green + .1073969566 * blue);
        double s = Math.Cbrt(.0883024619 * red + .2817188376 * green + .6299787005 * blue);
        double a = 1.9779984951 * l - 2.428592205 * m + .4505937099 * s;
        double b = .0259040371 * l + .7827717662 * m - .808675766 * s;
        return (.2104542553 * l + .793617785 * m - .0040720468 * s, Math.Sqrt(a * a + b * b), (Math.Atan2(b, a) * 180 / Math.PI + 360) % 360);
    }

    /// <summary>The nearest colour a screen can show: chroma gives way, lightness and hue stay.</summary>
    public static SKColor FromPerceptual(double lightness, double chroma, double hue, int alpha = 255)
    {
        const int Attempts = 12;
        lightness = Math.Clamp(lightness, 0, 1);
        double cos = Math.Cos(hue * Math.PI / 180);
        double sin = Math.Sin(hue * Math.PI / 180);
        for (int attempt = 1; ; attempt++, chroma *= .88)
        {
            double a = chroma * cos, b = chroma * sin;
            double l = Cube(lightness + .3963377774 * a + .2158037573 * b);
            double m = Cube(lightness - .1055613458 * a - .0638541728 * b);
            double s = Cube(lightness - .0894841775 * a - 1.291485548 * b);
            double red = 4.0767416621 * l - 3.3077115913 * m + .2309699292 * s;
            double green = -1.2684380046 * l + 2.6097574011 * m - .3413193965 * s;
            double blue = -.0041960863 * l - .7034186147 * m + 1.707614701 * s;
            if (attempt == Attempts || (Shows(red) && Shows(green) && Shows(blue)))
                return new SKColor(ToByte(ToGamma(red) * 255 + .5), ToByte(ToGamma(green) * 255 + .5), ToByte(ToGamma(blue) * 255 + .5), (byte)alpha);
        }
    }

    static bool Shows(double part) => part is > -.002 and < 1.002;
    static double Cube(double value) => value * value * value;
    static double ToLinear(double part) => part <= .04045 ? part / 12.92 : Math.Pow((part + .055) / 1.055, 2.4);
    static double ToGamma(double part) => part <= .0031308 ? Math.Max(0, part) * 12.92 : 1.055 * Math.Pow(part, 1 / 2.4) - .055;
    static byte ToByte(double value) => (byte)Math.Clamp(value, 0, 255);

    static double Toward(double hue, double goal, double most) =>
        hue + Math.Clamp((goal - hue + 540) % 360 - 180, -most, most);
}
