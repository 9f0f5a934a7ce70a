namespace KestroGames.Varnquist.View.Screens;

/// <summary>Whose password is asked for.</summary>
public sealed class PasswordScreenProperties : IScreenProperties
{
    public string PlayerName { get; init; } = "";
    public string ServerDomain { get; init; } = "";
}
