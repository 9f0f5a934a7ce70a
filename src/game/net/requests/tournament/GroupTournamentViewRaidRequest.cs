/*
 * Asks to view the tournament raid of a single area.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupTournamentViewRaidRequest(int areaID) : ARequest("GroupTournamentViewRaid", areaID);
