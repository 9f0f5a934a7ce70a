/*
 * Tells the tournament's screens and commands which view is wanted.
 */
namespace KestroGames.Varnquist.View.Screens;

public enum GuildTournamentScreenState
{
    None = 0,
    Shop = 1,
    Monster = 2,
    /// <summary>The raids.</summary>
    Guild = 3,
    Ranking = 4,
}
