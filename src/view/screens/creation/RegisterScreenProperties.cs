namespace KestroGames.Varnquist.View.Screens;

public sealed class RegisterScreenProperties : IScreenProperties
{
    public RegistrationMethod RegistrationMethod { get; init; }

    /// <summary>The look step shows the name instead of the face.</summary>
    public bool IsPortraitNameStep { get; init; }
}
