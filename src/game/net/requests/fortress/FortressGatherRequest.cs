namespace KestroGames.Varnquist.Network.Requests;

public sealed class FortressGatherRequest(ResourceType resource) : ARequest("FortressGather", resource);
