namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerGambleCoinsRequest(long mushrooms) : ARequest("PlayerGambleCoins", mushrooms);
