namespace KestroGames.Varnquist.Network.Requests;

public sealed class IdleIncreaseRequest(int buildingNumber, int amount) : ARequest("IdleIncrease", buildingNumber, amount);
