namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerMountBuyRequest(int mountIndex) : ARequest("PlayerMountBuy", mountIndex);
