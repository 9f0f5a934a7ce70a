namespace KestroGames.Varnquist.View.Screens;

public sealed class VQAccountRegistrationScreenProperties : IScreenProperties
{
    /// <summary>The account exists; only its mail has to be confirmed.</summary>
    public bool ShowMailValidationUI { get; init; }
}
