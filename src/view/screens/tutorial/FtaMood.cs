/*
 * Numbers the moods; None is 0, the value of an unset field.
 */
namespace KestroGames.Varnquist.View.Panels;

public enum FtaMood { None = 0, Brannock1 = 1, Brannock2 = 2, BrannockHappy = 3 }
