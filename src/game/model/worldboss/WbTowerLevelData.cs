/*
 * Keeps the fighters, damage and boss life of one tower level.
 */
namespace KestroGames.Varnquist.WorldBossModel;

/// <summary>One level of the tower: the boss there and who fights it.</summary>
public sealed class WbTowerLevelData
{
    public WbTowerLevel TowerLevel { get; set; }
    public long AmountOfFighters { get; set; }
    public long DamagePerHour { get; set; }
    public long HpBossTotal { get; set; }
    public long HpBossCurrent { get; set; }
    public long ActiveSpecialAttacks { get; set; }
    public List<EventRankItemWithLevel> TopFighters { get; set; } = [];
    public List<EventRankItemWithLevel> MostSpecialAttacks { get; set; } = [];
    public bool IsBossDead => HpBossCurrent < 1;
    /// <summary>
    /// The check for a dead boss also covers a new object, where 0 / 0 would give NaN. 150 of 600
    /// gives 25.
    /// </summary>
    public float BossLifePercentage => IsBossDead ? 0 : (float)HpBossCurrent / HpBossTotal * 100;
}
