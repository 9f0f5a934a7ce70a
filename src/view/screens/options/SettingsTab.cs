namespace KestroGames.Varnquist.View.Screens;

/// <summary>In the order of their buttons.</summary>
public enum SettingsTab { Gameplay = 0, Character = 1, Display = 2, Audio = 3, Account = 4, Language = 5 }
