namespace KestroGames.Varnquist.View.Screens;

public sealed class TownScreenProperties : IScreenProperties
{
    /// <summary>The daily tasks open first, if they can.</summary>
    public bool OpenDailyTask { get; init; }
}
