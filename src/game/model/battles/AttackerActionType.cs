/*
 * Codes the attacker's action alone, without whether it was blocked or evaded; Battle searches for
 * Revive to find where a player rises again.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>What the attacker does in a round.</summary>
public enum AttackerActionType
{
    None = -1,
    Normal = 0,
    Critical = 1,
    MushroomCatapult = 2,
    Fireball = 10,
    MinionSummon = 11,
    MinionAttack = 12,
    SwoopAttack = 13,
    Revive = 14,
    MinionCrit = 15,
    SwoopAttackCritical = 16,
    NormalSecondary = 100,
    CriticalSecondary = 101,
    MinionRevival = 10002,
    PaladinAttack = 10003,
    PaladinCriticalAttack = 10004,
    LegacySpecial = 20000,
}
