namespace KestroGames.Varnquist.Network.Requests;

public sealed class ExpeditionStartRequest(int expeditionIndex) : ARequest("ExpeditionStart", expeditionIndex + 1);
