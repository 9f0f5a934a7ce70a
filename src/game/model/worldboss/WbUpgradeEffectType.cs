/*
 * Names the catapult's value that an upgrade acts on.
 */
namespace KestroGames.Varnquist.WorldBossModel;

public enum WbUpgradeEffectType
{
    None = 0,
    AttackDamage = 1,
    AttackSpeed = 2,
    CriticalChance = 3,
    CriticalDamage = 4,
}
