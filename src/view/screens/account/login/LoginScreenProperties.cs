namespace KestroGames.Varnquist.View.Screens;

public sealed class LoginScreenProperties : IScreenProperties
{
    /// <summary>The characters that this device knows already.</summary>
    public IReadOnlyList<PlayerData> LocalPlayerData { get; init; } = [];
}
