namespace KestroGames.Varnquist.Network.Requests;

public sealed class TravelingDungeonOpenRequest() : ARequest("TravelingDungeonOpen");
