/*
 * Steps of SsoFacebook's sign-in; a new instance starts at zero, Uninitialized.
 */
namespace KestroGames.Varnquist.Sso;

public enum SsoFacebookLoginState { Unavailable = -1, Uninitialized = 0, Initializing = 1, Initialized = 2, LoggedIn = 3 }
