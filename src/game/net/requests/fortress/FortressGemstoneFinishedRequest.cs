namespace KestroGames.Varnquist.Network.Requests;

public sealed class FortressGemstoneFinishedRequest(int skipCost) : ARequest("FortressGemstoneFinished", skipCost);
