namespace KestroGames.Core.UI;

/// <summary>Marks the opening arguments of a screen.</summary>
public interface IScreenProperties;
