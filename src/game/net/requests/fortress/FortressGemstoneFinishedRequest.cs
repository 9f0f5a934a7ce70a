namespace KestroGames.Varnquist.Network.Requests;

public sealed class FortressGemstoneFinishedRequest(int cost) : ARequest("FortressGemstoneFinished", cost);
