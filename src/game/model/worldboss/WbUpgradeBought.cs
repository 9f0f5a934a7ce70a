namespace KestroGames.Varnquist.WorldBossModel;

public sealed class WbUpgradeBought : WbUpgrade
{
    public const int UpgradeMaxLevel = 10;

    public byte UpgradeLevel { get; set; }
    public bool IsMaxEffectReached => UpgradeLevel == UpgradeMaxLevel;
}
