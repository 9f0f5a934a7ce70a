namespace KestroGames.Varnquist.View.Screens;

/// <summary>How far a fight in the legendary dungeon has come. Only bosses last beyond the first round.</summary>
public enum DotFightRound { None, First, Second, Third, Final }
