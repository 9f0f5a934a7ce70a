namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerLastFightStoreRequest() : ARequest("PlayerLastFightStore");
