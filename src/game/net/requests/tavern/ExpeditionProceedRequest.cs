namespace KestroGames.Varnquist.Network.Requests;

public sealed class ExpeditionProceedRequest(int choiceIndex) : ARequest("ExpeditionProceed", choiceIndex + 1);
