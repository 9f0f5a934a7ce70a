namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupReadyDefenseRequest() : ARequest("GroupReadyDefense");
