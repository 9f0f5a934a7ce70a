namespace KestroGames.Core.Models;

/// <summary>Marks the root model of a game.</summary>
public interface IGameModel;
