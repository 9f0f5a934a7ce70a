/*
 * Ties a picture and a name to effect, condition and tower level, the same three values that
 * WbUpgrade.IsLike compares.
 */
namespace KestroGames.Varnquist.WorldBossModel;

/// <summary>Picture and name of an upgrade.</summary>
public sealed class WbUpgradeItem
{
    public WbUpgradeEffectType Effect { get; set; }
    public WbUpgradeEffectCondition Condition { get; set; }
    public WbTowerLevel TowerLevel { get; set; }
    public Sprite? ItemSprite { get; set; }
    public string ItemName { get; set; } = "";
}
