namespace KestroGames.Varnquist.Network.Requests;

/// <param name="choice">The place of what was chosen, from 0.</param>
public sealed class ExpeditionProceedRequest(int choice) : ARequest("ExpeditionProceed", choice + 1);
