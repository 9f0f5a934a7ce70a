namespace KestroGames.Varnquist.Models;

/// <summary>A potion that a character has drunk.</summary>
public sealed class Potion(long type, long time, int power)
{
    /// <summary>What it boosts.</summary>
    public AttributeType Type { get; } = type.ToPotionAttributeType();

    public PotionSize Size { get; } = type.ToPotionSize();
    public long RawType { get; } = type;

    /// <summary>The server time at which it wears off.</summary>
    public long Time { get; } = time;

    /// <summary>The bonus in percent.</summary>
    public int Power { get; } = power;
}
