/*
 * Names the means of payment; None and Free are both 0, hence equal.
 */
namespace KestroGames.Varnquist.Network.Requests;

public enum PayType { None = 0, Free = 0, Mushroom = 1, Hourglass = 2 }
