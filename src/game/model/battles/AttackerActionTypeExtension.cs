/*
 * Groups the attacker's actions through explicit lists, so a new value matches nothing until it is
 * added here. Groups overlap: MinionCrit is both a crit and a minion attack.
 */
namespace KestroGames.Varnquist.Models;

public static class AttackerActionTypeExtension
{
    public static bool IsCrit(this AttackerActionType type) => type is AttackerActionType.Critical or AttackerActionType.MinionCrit
        or AttackerActionType.SwoopAttackCritical or AttackerActionType.CriticalSecondary or AttackerActionType.PaladinCriticalAttack;

    public static bool IsSecondaryWeapon(this AttackerActionType type) => type is AttackerActionType.NormalSecondary or AttackerActionType.CriticalSecondary;
    public static bool IsSwoopAttack(this AttackerActionType type) => type is AttackerActionType.SwoopAttack or AttackerActionType.SwoopAttackCritical;
    /// <summary>
    /// Summoning or reviving a minion does not count, only its normal and critical attacks.
    /// </summary>
    public static bool IsMinionAttack(this AttackerActionType type) => type is AttackerActionType.MinionAttack or AttackerActionType.MinionCrit;
    public static bool IsPaladinStance3Attack(this AttackerActionType type) =>
        type is AttackerActionType.PaladinAttack or AttackerActionType.PaladinCriticalAttack;
}
