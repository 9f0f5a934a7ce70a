namespace KestroGames.Varnquist.View.Screens;

/// <summary>The tabs of a character sheet, from left to right.</summary>
public enum CharacterTab { None = 0, Attributes = 1, Description = 2, Info = 3, Interactions = 4 }
