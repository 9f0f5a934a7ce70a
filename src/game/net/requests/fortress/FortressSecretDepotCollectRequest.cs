namespace KestroGames.Varnquist.Network.Requests;

public sealed class FortressSecretDepotCollectRequest(ResourceType resource, long amount)
    : ARequest("FortressGatherTreasure", resource == ResourceType.Wood ? amount : 0, resource == ResourceType.Stone ? amount : 0);
