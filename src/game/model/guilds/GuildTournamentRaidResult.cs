/*
 * Tells how a raid ended, with a third value beside lost and won.
 */
namespace KestroGames.Varnquist.Models;

public enum GuildTournamentRaidResult
{
    Lost = 0,
    Won = 1,
    NotProcessedNotSignedUps = 2,
}
