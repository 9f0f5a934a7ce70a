namespace KestroGames.Varnquist.Network.Requests;

public sealed class WorldBossUpgradeBuyRequest(int slot, bool payAlternativePrice)
    : APlaceRequest("WorldBossUpgradeBuy", slot, payAlternativePrice ? 2 : 1);
