namespace KestroGames.Varnquist.Network.Requests;

public sealed class FortressSecretDepotCollectRequest(ResourceType resourceType, long collectedAmount)
    : ARequest("FortressGatherTreasure", resourceType == ResourceType.Wood ? collectedAmount : 0, resourceType == ResourceType.Stone ? collectedAmount : 0);
