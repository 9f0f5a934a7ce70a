/*
 * Takes part in a tournament raid, sending the currency before the area.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupTournamentRaidParticipantRequest(GuildTournamentCurrency currency, int areaID)
    : ARequest("GroupTournamentRaidParticipant", currency, areaID);
