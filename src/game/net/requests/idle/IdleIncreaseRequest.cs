namespace KestroGames.Varnquist.Network.Requests;

/// <param name="index">The building, counted from 1.</param>
public sealed class IdleIncreaseRequest(int index, int amount) : ARequest("IdleIncrease", index, amount);
