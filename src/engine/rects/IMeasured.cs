namespace KestroGames.Engine;

/// <summary>Knows the size it wants within a limit.</summary>
public interface IMeasured
{
    Vector2 Measure(Vector2 limit);
}
