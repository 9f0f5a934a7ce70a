namespace KestroGames.Varnquist.View.Screens;

public sealed class VQAccountLoginScreenProperties : IScreenProperties
{
    /// <summary>No character was logged in.</summary>
    public bool OpenedFromCharacterSelectionScreen { get; init; }
}
