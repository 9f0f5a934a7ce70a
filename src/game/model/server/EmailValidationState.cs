/*
 * NotValidated is the zero value, to which Server.ResetModel returns.
 */
namespace KestroGames.Varnquist.Models;

public enum EmailValidationState
{
    NewMailNotValidated = -1,
    NotValidated = 0,
    Validated = 1,
}
