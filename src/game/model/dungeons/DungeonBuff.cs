/*
 * Holds one buff or debuff with its duration and power unpacked from a single number: packed 30250
 * gives duration 3 and power 250.
 */
namespace KestroGames.Varnquist.Models;

public readonly record struct DungeonBuff
{
    /// <param name="packed">Duration and power in one number.</param>
    public DungeonBuff(DungeonBuffType type, int packed, int originalDuration)
    {
        Type = type;
        OriginalDuration = originalDuration;
        (Duration, Power) = Math.DivRem(packed, Dungeons.BuffDurationMultiplier);
    }

    public DungeonBuffType Type { get; }
    public int OriginalDuration { get; }
    public int Duration { get; }
    public int Power { get; }
}
