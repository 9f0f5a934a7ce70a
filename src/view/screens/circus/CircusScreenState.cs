namespace KestroGames.Varnquist.View.Screens;

/// <summary>The views of the circus: its artists, their director, and the ranking.</summary>
public enum CircusScreenState
{
    Trash,
    Boss,
    Ranking,
}
