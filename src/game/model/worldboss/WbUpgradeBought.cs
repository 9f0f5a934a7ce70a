/*
 * Adds a level to an upgrade, whose effect peaks at exactly UpgradeMaxLevel.
 */
namespace KestroGames.Varnquist.WorldBossModel;

public sealed class WbUpgradeBought : WbUpgrade
{
    public const int UpgradeMaxLevel = WorldBoss.UpgradeMaxLevel;

    public byte UpgradeLevel { get; set; }
    public bool IsMaxEffectReached => UpgradeLevel == UpgradeMaxLevel;
}
