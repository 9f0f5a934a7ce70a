namespace KestroGames.Engine;

/// <summary>A finger on the screen.</summary>
public readonly record struct Touch(int Id, Vector2 Position, Vector2 Movement);
