/*
 * AllMessages (3) combines the bits of PrivateMessages (1) and ChatMessages (2); the default is
 * NoAlerts.
 */
namespace KestroGames.Varnquist.Models;

public enum ChatAlertLevel
{
    NoAlerts = 0,
    PrivateMessages = 1,
    ChatMessages = 2,
    AllMessages = 3,
}
