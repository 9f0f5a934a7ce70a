/*
 * Names what pays for tournament fights; 0 is a ticket, not "none".
 */
namespace KestroGames.Varnquist.Network.Requests;

public enum GuildTournamentCurrency { TournamentTicket = 0, Mushroom = 1, Free = 2 }
