namespace KestroGames.Varnquist.View.Screens;

/// <summary>What the floor map plays, and over which rooms.</summary>
/// <param name="GemOfFateIndex">The floor whose gem a victory presents.</param>
public sealed record DotOverviewProperties(DotOverviewMode Mode, int StartRoom, int EndRoom, int GemOfFateIndex) : IScreenProperties;
