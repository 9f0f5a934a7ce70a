namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerAdventureFinishedRequest(SkipFlag skip) : ARequest("PlayerAdventureFinished", skip);
