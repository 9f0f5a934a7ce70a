namespace KestroGames.Varnquist.View.Screens;

/// <summary>Whose password was forgotten.</summary>
public sealed class VQAccountPasswordScreenProperties : IScreenProperties
{
    /// <summary>The account's, not a character's.</summary>
    public bool VQAccountPassword { get; init; }

    public string PlayerName { get; init; } = "";
    public string ServerDomain { get; init; } = "";
}
