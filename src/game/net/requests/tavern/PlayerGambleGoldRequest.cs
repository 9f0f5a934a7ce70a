namespace KestroGames.Varnquist.Network.Requests;

/// <param name="gold">In coins, a hundred to the gold piece.</param>
public sealed class PlayerGambleGoldRequest(long gold) : ARequest("PlayerGambleGold", gold);
