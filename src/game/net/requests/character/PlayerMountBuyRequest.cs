namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerMountBuyRequest(int mount) : ARequest("PlayerMountBuy", mount);
