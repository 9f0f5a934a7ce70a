namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerAttributeIncreaseRequest(int attributeNumber) : ARequest("PlayerAttributIncrease", attributeNumber, 0);
