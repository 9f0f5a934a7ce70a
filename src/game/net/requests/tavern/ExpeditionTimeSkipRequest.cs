namespace KestroGames.Varnquist.Network.Requests;

public sealed class ExpeditionTimeSkipRequest(SkipFlag skip) : ARequest("ExpeditionTimeSkip", skip);
