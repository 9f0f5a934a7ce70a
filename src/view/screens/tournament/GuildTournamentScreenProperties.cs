namespace KestroGames.Varnquist.View.Screens;

/// <summary>Handed from screen to screen during one visit of the tournament.</summary>
public sealed class GuildTournamentScreenProperties(bool reachedNewLevel, string? showGuild, GuildTournamentScreenState state) : IScreenProperties
{
    /// <summary>A fight has just been won: the doors open anew, and the points count up.</summary>
    public bool ReachedNewLevel => reachedNewLevel;

    /// <summary>The name that the ranking looks for; empty for none.</summary>
    public string ShowGuild { get; set; } = showGuild ?? "";

    public GuildTournamentScreenState State { get; set; } = state;
}
