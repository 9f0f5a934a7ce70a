namespace KestroGames.Varnquist.Models;

/// <summary>How far the character is connected to an account of the account service.</summary>
public enum ValidationState
{
    NotValidated = -1,
    Default = 0,
    Validated = 1,
    ConnectedNoMail = 2,
    Temporary = 3,
}
