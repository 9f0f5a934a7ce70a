/*
 * Numbers the payment platforms differently from AppStore: Android is 2 here, 1 there.
 */
namespace KestroGames.Varnquist.Network.Requests;

public enum PaymentPlatformID { None = 0, WebGL = 1, Android = 2, IOS = 3, Steam = 4 }
