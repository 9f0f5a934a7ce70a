namespace KestroGames.Varnquist.Network.Requests;

/// <param name="coinAmount">In mushrooms.</param>
public sealed class UnderworldLoadTimeMachineRequest(int coinAmount) : ARequest("UnderworldLoadTimeMachine", coinAmount);
