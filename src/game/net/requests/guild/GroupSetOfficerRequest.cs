namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupSetOfficerRequest(long playerID) : ARequest("GroupSetOfficer", playerID);
