namespace KestroGames.Varnquist.Network.Requests;

/// <param name="attributeIndex">Counted from 1.</param>
public sealed class PlayerAttributeIncreaseRequest(int attributeIndex) : ARequest("PlayerAttributIncrease", attributeIndex, 0);
