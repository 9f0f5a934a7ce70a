namespace KestroGames.Varnquist.WorldBossModel;

/// <summary>An upgrade of the catapult.</summary>
public class WbUpgrade
{
    public WbUpgradeEffectType Effect { get; set; }
    public WbUpgradeEffectCondition Condition { get; set; }

    /// <summary>Where it works.</summary>
    public WbTowerLevel TowerLevel { get; set; }

    public float UpgradeValue { get; set; }
}
