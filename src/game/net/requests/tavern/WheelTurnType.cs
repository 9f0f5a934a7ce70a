/*
 * Says how a wheel turn is paid; an unset value means LuckyCoins.
 */
namespace KestroGames.Varnquist.Network.Requests;

public enum WheelTurnType { LuckyCoins = 0, UseMushroom = 1, FreeTurn = 2 }
