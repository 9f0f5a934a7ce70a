namespace KestroGames.Varnquist.View.Screens;

/// <param name="IsRespawn">The run goes on after a death.</param>
/// <param name="OpenedFromInteraction">The doors follow directly on a room that was just played.</param>
public sealed record DungeonDoorsScreenProperties(bool IsRespawn, bool OpenedFromInteraction) : IScreenProperties;
