namespace KestroGames.Varnquist.View.Screens;

/// <summary>Whose sheet is shown.</summary>
public enum CharacterScreenMode { None = 0, Own = 1, Other = 2, Guild = 3 }
