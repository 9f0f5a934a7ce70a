namespace KestroGames.Varnquist.Network.Requests;

public sealed class FortressGemstoneStopRequest() : ARequest("FortressGemstoneStop");
