/*
 * Turns the wheel of fortune, telling how the turn is paid.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class WheelOfFortuneRequest(WheelTurnType turnType) : ARequest("WheelOfFortune", turnType);
