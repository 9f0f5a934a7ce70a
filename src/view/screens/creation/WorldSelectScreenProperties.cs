namespace KestroGames.Varnquist.View.Screens;

public sealed class WorldSelectScreenProperties : IScreenProperties
{
    /// <summary>Only worlds on which a character can begin.</summary>
    public bool IsNewCharacter { get; init; }
}
