/*
 * Names a fight's killer and strongest attacker; either can be null.
 */
namespace KestroGames.Varnquist.WorldBossModel;

public sealed class WbFightLevelInfo
{
    public WbFighterInfo? Killer { get; set; }
    public WbFighterInfo? HighestDamageDealer { get; set; }
}
