/*
 * Tells how a raid stands for one character; only a running fight is negative.
 */
namespace KestroGames.Varnquist.Models;

public enum GuildTournamentRaidCharacterResult
{
    FightInProgress = -1,
    Lost = 0,
    Won = 1,
    NotSignedUp = 2,
}
