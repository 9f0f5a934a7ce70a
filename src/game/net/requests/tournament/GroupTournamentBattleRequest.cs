/*
 * Starts a guild tournament battle, telling what it is paid with.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupTournamentBattleRequest(GuildTournamentCurrency currency) : ARequest("GroupTournamentBattle", currency);
