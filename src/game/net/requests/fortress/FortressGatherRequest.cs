namespace KestroGames.Varnquist.Network.Requests;

public sealed class FortressGatherRequest(ResourceType gatherType) : ARequest("FortressGather", gatherType);
