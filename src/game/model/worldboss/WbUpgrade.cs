namespace KestroGames.Varnquist.WorldBossModel;

/// <summary>An upgrade of the catapult.</summary>
public class WbUpgrade
{
    public WbUpgradeEffectType Effect { get; set; }
    public WbUpgradeEffectCondition Condition { get; set; }

    /// <summary>Where it works.</summary>
    public WbTowerLevel TowerLevel { get; set; }

    public float UpgradeValue { get; set; }

    /// <summary>Whether an upgrade with these limits works for somebody on a level whose part of the boss has so many percent of its life.</summary>
    public static bool Acts(WbUpgradeEffectCondition condition, WbTowerLevel boundTo, WbTowerLevel level, double lifePercent) =>
        (boundTo == WbTowerLevel.None || boundTo == level) && condition switch
        {
            WbUpgradeEffectCondition.HighHp => lifePercent > WorldBoss.WorldBossHighHPPercent,
            WbUpgradeEffectCondition.LowHp => lifePercent < WorldBoss.WorldBossLowHPPercent,
            _ => true,
        };

    public bool IsLike(WbUpgrade other) => (Effect, Condition, TowerLevel) == (other.Effect, other.Condition, other.TowerLevel);
}
