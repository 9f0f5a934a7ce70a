/*
 * Names what pays for snacks; numbered one higher than GuildTournamentCurrency.
 */
namespace KestroGames.Varnquist.Network.Requests;

public enum GuildTournamentSnackCurrency { None = 0, Tickets = 1, Mushrooms = 2 }
