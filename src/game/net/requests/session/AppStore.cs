/*
 * Names the app stores; 1, 2 and 4 are separate bits.
 */
namespace KestroGames.Varnquist.Network.Requests;

public enum AppStore { None = 0, Android = 1, iOS = 2, Steam = 4 }
