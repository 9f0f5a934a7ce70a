namespace KestroGames.Varnquist.Network.Requests;

/// <param name="expeditionNumber">The offer's place, from 0.</param>
public sealed class ExpeditionStartRequest(int expeditionNumber) : ARequest("ExpeditionStart", expeditionNumber + 1);
