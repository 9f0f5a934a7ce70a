namespace KestroGames.Varnquist.View.Screens;

/// <summary>What Return repeats on the pets' screen.</summary>
public enum PetFightHotkeyMode { None = 0, PvP = 1, Habitat = 2 }
