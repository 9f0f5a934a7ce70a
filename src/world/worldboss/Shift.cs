namespace KestroGames.PracticeWorld;

/// <summary>The hours for which the character stands on the tower.</summary>
sealed class Shift
{
    public const int SpecialAttackSeconds = 10 * Balance.Minute;

    public WbTowerLevel Level { get; set; }
    public long End { get; set; }
    public long NextShot { get; set; }
    /// <summary>When each special attack of the shift began.</summary>
    public List<long> SpecialAttacks { get; set; } = [];

    public bool HasSpecialAttackAt(long moment) => SpecialAttacks is [.., var last] && moment <= last + SpecialAttackSeconds;
}
