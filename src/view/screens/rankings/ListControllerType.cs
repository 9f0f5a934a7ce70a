namespace KestroGames.Varnquist.View.Components;

/// <summary>Whose names a list holds.</summary>
public enum ListControllerType { Player = 1, Guild = 2 }
