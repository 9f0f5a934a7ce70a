namespace KestroGames.Varnquist.View.Panels;

/// <summary>What a tutorial of small steps is about.</summary>
public enum FtaType { None = 0, Expeditions = 1 }
