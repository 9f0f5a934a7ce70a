namespace KestroGames.Varnquist.Network.Requests;

public sealed class DungeonGetLifeRequest(IADungeonType type, IADungeonGetLifeType life, int mushrooms)
    : ARequest("IADungeonGetLife", type, life, mushrooms);
