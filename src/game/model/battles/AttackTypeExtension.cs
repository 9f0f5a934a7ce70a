/*
 * Sorts the attack codes through explicit lists, so a new value belongs to no group until it is
 * added here. Groups overlap: EvadedSecondary is both an evade and a secondary hit.
 */
namespace KestroGames.Varnquist.Models;

public static class AttackTypeExtension
{
    public static bool IsEvade(this AttackType type) => type is AttackType.Evaded or AttackType.SpecialAttackEvaded or AttackType.CriticalEvaded
        or AttackType.EvadedSecondary or AttackType.BerserkerEvaded;

    /// <summary>
    /// Tells the weapon, not the success: blocked and evaded blows count too.
    /// </summary>
    public static bool IsSecondaryHit(this AttackType type) => type is AttackType.NormalHitSecondary or AttackType.CriticalHitSecondary
        or AttackType.BlockedSecondary or AttackType.EvadedSecondary;

    public static bool IsSpecial(this AttackType type) => type is AttackType.Special or AttackType.SpecialAttackBlocked
        or AttackType.SpecialAttackEvaded or AttackType.SpecialAttackCrit;

    public static bool IsBerserkerRage(this AttackType type) => type is AttackType.BerserkerNormalHit or AttackType.BerserkerCriticalHit
        or AttackType.BerserkerBlocked or AttackType.BerserkerEvaded;
}
