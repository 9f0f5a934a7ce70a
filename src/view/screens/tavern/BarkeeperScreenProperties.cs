namespace KestroGames.Varnquist.View.Screens;

public sealed class BarkeeperScreenProperties(bool forceStandardView) : IScreenProperties
{
    /// <summary>The player was sent here by somebody who offers quests. The view is the same.</summary>
    public bool ForceStandardView { get; } = forceStandardView;
}
