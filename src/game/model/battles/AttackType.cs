/*
 * Gives one code to a blow and its outcome together. The secondary and berserker codes are the
 * normal, critical, blocked and evaded ones plus 10 or 20: Blocked is 3, 13 and 23.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The attack codes of the older round format.</summary>
public enum AttackType
{
    None = -1,
    NormalHit = 0,
    CriticalHit = 1,
    Catapult = 2,
    Blocked = 3,
    Evaded = 4,
    Special = 5,
    SpecialAttackBlocked = 6,
    SpecialAttackEvaded = 7,
    CriticalBlocked = 8,
    CriticalEvaded = 9,
    NormalHitSecondary = 10,
    CriticalHitSecondary = 11,
    BlockedSecondary = 13,
    EvadedSecondary = 14,
    BattleMageAttack = 15,
    BattleMageCounter = 16,
    BerserkerNormalHit = 20,
    BerserkerCriticalHit = 21,
    BerserkerBlocked = 23,
    BerserkerEvaded = 24,
    SpecialAttackCrit = 25,
    DemonHunterRevivalPotion = 100,
    Buff = 200,
}
