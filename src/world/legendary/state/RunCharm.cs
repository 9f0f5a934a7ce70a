using static KestroGames.Varnquist.DungeonModel.DungeonBuffType;

namespace KestroGames.PracticeWorld;

/// <summary>A blessing or a mishap.</summary>
/// <param name="Duration">In rooms, or for some in traps, doors or fights.</param>
/// <param name="Power">In per cent.</param>
sealed record RunCharm(DungeonBuffType Type, int Duration, int Power)
{
    static readonly Dictionary<DungeonBuffType, ((int Duration, int Power) Small, (int Duration, int Power) Big)> sizes = new()
    {
        [Greed] = ((6, 50), (10, 100)),
        [OneHitWonder] = ((3, 0), (6, 0)),
        [Masquerade] = ((6, 30), (10, 50)),
        [TrapDefuser] = ((2, 0), (4, 0)),
        [Crowbar] = ((2, 0), (4, 0)),
        [Magnet] = ((4, 70), (8, 140)),
        [DungeonBuffType.Potion] = ((0, 15), (0, 35)),
        [HealOverTime] = ((5, 3), (8, 4)),
        [BrokenArmor] = ((4, 30), (8, 50)),
        [Poisoned] = ((4, 2), (6, 3)),
        [OpenShoelace] = ((5, 50), (8, 80)),
        [Modesty] = ((5, 50), (10, 80)),
        [TwoLeftHands] = ((5, 0), (10, 0)),
    };

    public static IReadOnlyList<DungeonBuffType> Blessings { get; } = [.. sizes.Keys.Where(type => type < BrokenArmor)];
    public static IReadOnlyList<DungeonBuffType> Mishaps { get; } = [.. sizes.Keys.Except(Blessings)];

    public int Left { get; set; } = Duration;

    /// <summary>The room in which it was received, which does not count.</summary>
    public int Since { get; init; }

    public bool IsMishap => Type >= BrokenArmor;
    public bool CountsRooms => Type is not (TrapDefuser or Crowbar or Magnet or DungeonBuffType.Potion);

    /// <summary>As it travels.</summary>
    public long Packed => Left * Varnquist.Models.Dungeons.BuffDurationMultiplier + Power;

    /// <summary>A new one, as long as the gems make it.</summary>
    public static RunCharm Of(DungeonBuffType type, bool isBig, RunGems gems)
    {
        var (duration, power) = isBig ? sizes[type].Big : sizes[type].Small;
        var plain = new RunCharm(type, duration, power);
        int rooms = gems.Amount(plain.IsMishap ? DungeonGemOfFateEffect.DebuffDuration : DungeonGemOfFateEffect.BuffDuration);
        return plain.CountsRooms ? new(type, Math.Max(1, duration + rooms), power) : plain;
    }
}
