namespace KestroGames.Varnquist.View.Screens;

/// <summary>The two parts of the circus.</summary>
public enum CircusScreenState
{
    Trash,
    Boss,
}
