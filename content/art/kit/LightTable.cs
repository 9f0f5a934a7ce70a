namespace KestroGames.Content;

/// <summary>What time of day or year does to every colour of a scene. Lights, interface and text skip it.</summary>
public sealed record LightTable(string Name, double Keep = 1, double Red = 1, double Green = 1, double Blue = 1, double Lift = 0, SKColor LiftColour = default)
{
    public static readonly LightTable Day = new("day");
    public static readonly LightTable Night = new("night", .64, .36, .47, .94, .10, Tone.Hex(0x2A3C8C)) { IsNight = true };
    /// <summary>A brighter night, for pictures that are looked at for long.</summary>
    public static readonly LightTable Dusk = new("dusk", .80, .54, .60, .98, .10, Tone.Hex(0x4A4AA0)) { IsNight = true };
    public static readonly LightTable Winter = new("winter", .82, .93, .97, 1.06, .05, Tone.Hex(0xBFD3F2)) { HasSnow = true };
    /// <summary>Emblems and name boards at night, as if lit by a lantern.</summary>
    public static readonly LightTable Lantern = new("lantern", 1, .95, .84, .66);
    /// <summary>Only what shines by itself is left, and the doors stand open.</summary>
    public static readonly LightTable LightsOnly = new("lights", 1, 0, 0, 0) { IsNight = true, OpensDoors = true };

    public bool IsNight { get; init; }
    public bool HasSnow { get; init; }
    public bool OpensDoors { get; init; }

    public SKColor Apply(SKColor colour)
    {
        if (ReferenceEquals(this, Day)) return colour;
        double grey = colour.Red * .3 + colour.Green * .59 + colour.Blue * .11;
        return new SKColor(Part(colour.Red, Red, LiftColour.Red), Part(colour.Green, Green, LiftColour.Green), Part(colour.Blue, Blue, LiftColour.Blue), colour.Alpha);

        byte Part(byte value, double factor, byte lift)
        {
            double lit = (grey + (value - grey) * Keep) * factor;
            return (byte)Math.Clamp(lit + (lift - lit) * Lift, 0, 255);
        }
    }
}
