namespace KestroGames.Core.UI;

/// <summary>Covers a world that has not started yet.</summary>
public class ServerStartOverlay : Component;
