namespace KestroGames.Varnquist.Network.Requests;

public sealed class CircusJoinRequest() : ARequest("CircusJoin");
