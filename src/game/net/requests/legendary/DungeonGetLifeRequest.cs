namespace KestroGames.Varnquist.Network.Requests;

public sealed class DungeonGetLifeRequest(IADungeonType type, IADungeonGetLifeType lifeType, int payMushrooms)
    : ARequest("IADungeonGetLife", type, lifeType, payMushrooms);
