/*
 * Names a tournament's theme; GuildTournamentTools.GetName has a text only for LustAnger.
 */
namespace KestroGames.Varnquist.Models;

public enum GuildTournamentType
{
    None = 0,
    LustAnger = 1,
}
