namespace KestroGames.Varnquist.WorldBossModel;

/// <summary>The upgrade works only while the boss has little or much life.</summary>
public enum WbUpgradeEffectCondition
{
    None = 0,
    LowHp = 1,
    HighHp = 2,
}
