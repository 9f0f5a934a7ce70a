namespace KestroGames.Varnquist.Network.Requests;

/// <param name="adventureIndex">The offer, counted from 1.</param>
public sealed class PlayerAdventureStartRequest(int adventureIndex, bool ignoreFullBackpack)
    : ARequest("PlayerAdventureStart", adventureIndex, ignoreFullBackpack);
