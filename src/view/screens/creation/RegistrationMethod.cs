namespace KestroGames.Varnquist.View.Screens;

/// <summary>With what a new character is registered.</summary>
public enum RegistrationMethod
{
    EMail = 0,
    Facebook = 1,
}
