namespace KestroGames.Varnquist.View.Screens;

public sealed class RegisterScreenProperties : IScreenProperties
{
    public RegistrationMethod RegistrationMethod { get; init; }

    /// <summary>The look step shows the name instead of the face.</summary>
    public bool IsPortraitNameStep { get; init; }
}

/// <summary>With what a new character is registered.</summary>
public enum RegistrationMethod
{
    EMail = 0,
    Facebook = 1,
}
