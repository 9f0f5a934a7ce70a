namespace KestroGames.Varnquist.View.Screens;

/// <summary>A tab is its element plus one. None leaves the choice to the screen.</summary>
public enum PetTabs { None = 0, Shadow = 1, Light = 2, Earth = 3, Fire = 4, Water = 5 }
