namespace KestroGames.Varnquist.View.Screens;

public sealed class VQAccountInfoScreenProperties : IScreenProperties
{
    /// <summary>The player has never had an account.</summary>
    public bool IsNewPlayer { get; init; }
}
