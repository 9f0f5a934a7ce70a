namespace KestroGames.PracticeWorld;

/// <summary>The hours for which the character stands on the tower.</summary>
sealed class Shift
{
    public const int SpecialAttackSeconds = 10 * Balance.Minute;
    const int LadderSeconds = 5;

    public WbTowerLevel Level { get; set; }
    /// <summary>Until then he is on the ladder, and not counted on any level.</summary>
    public long Arrival { get; set; }
    public long End { get; set; }
    public long NextShot { get; set; }
    /// <summary>When each special attack of the shift began.</summary>
    public List<long> SpecialAttacks { get; set; } = [];

    public void ClimbTo(WbTowerLevel level, long now) => (Level, Arrival) = (level, now + LadderSeconds);

    public bool HasSpecialAttackAt(long moment) => SpecialAttacks is [.., var last] && moment <= last + SpecialAttackSeconds;
}
