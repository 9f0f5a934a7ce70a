namespace KestroGames.Varnquist.Network.Requests;

/// <param name="coins">In mushrooms, which the server calls coins.</param>
public sealed class PlayerGambleCoinsRequest(long coins) : ARequest("PlayerGambleCoins", coins);
