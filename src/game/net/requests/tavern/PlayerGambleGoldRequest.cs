namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerGambleGoldRequest(long coins) : ARequest("PlayerGambleGold", coins);
