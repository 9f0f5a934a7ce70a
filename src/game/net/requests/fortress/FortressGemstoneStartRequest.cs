namespace KestroGames.Varnquist.Network.Requests;

public sealed class FortressGemstoneStartRequest() : ARequest("FortressGemstoneStart");
