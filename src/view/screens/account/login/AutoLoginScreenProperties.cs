namespace KestroGames.Varnquist.View.Screens;

public sealed class AutoLoginScreenProperties : IScreenProperties
{
    public required PlayerData Player { get; init; }
}
