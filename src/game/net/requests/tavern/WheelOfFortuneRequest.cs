namespace KestroGames.Varnquist.Network.Requests;

public sealed class WheelOfFortuneRequest(WheelTurnType turn) : ARequest("WheelOfFortune", turn);
