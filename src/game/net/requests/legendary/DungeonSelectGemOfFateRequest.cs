namespace KestroGames.Varnquist.Network.Requests;

public sealed class DungeonSelectGemOfFateRequest(DungeonGemOfFate gem) : ARequest("IADungeonSelectSoulStone", gem);
