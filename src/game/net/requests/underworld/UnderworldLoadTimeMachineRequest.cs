namespace KestroGames.Varnquist.Network.Requests;

public sealed class UnderworldLoadTimeMachineRequest(int mushrooms) : ARequest("UnderworldLoadTimeMachine", mushrooms);
