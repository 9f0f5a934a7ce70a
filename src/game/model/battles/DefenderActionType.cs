/*
 * Names the reactions of a round; class rules in the enrichers replace plain ones with
 * class-specific ones.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>How the defender reacts.</summary>
public enum DefenderActionType
{
    None = 0,
    Blocked = 3,
    Evaded = 4,
    BlockedMagic = 5,
    BlockedHealed = 6,
    NecromancerMinionBlock = 10003,
    BattleMageCometTakeDamage = 10004,
    PaladinRayDamage = 10006,
}
