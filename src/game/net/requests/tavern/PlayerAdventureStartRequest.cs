namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerAdventureStartRequest(int questNumber, bool ignoreFullBackpack)
    : ARequest("PlayerAdventureStart", questNumber, ignoreFullBackpack);
