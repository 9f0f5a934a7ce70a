/*
 * Sign-in states that IGameServicesKit passes to AuthStatusChanged, together with any error text.
 */
namespace KestroGames.Varnquist.Sso;

public enum GameServicesStatus { NotAvailable, Authenticating, Authenticated }
