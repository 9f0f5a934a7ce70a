namespace KestroGames.Engine;

/// <summary>Narrows the place where an object and everything below it can be hit.</summary>
public interface IHitFilter
{
    bool Lets(Vector2 screenPoint);
}
