namespace KestroGames.Engine;

/// <summary>Makes a clickable place without a picture.</summary>
public interface IHitArea
{
    bool Hits(Vector2 screenPoint);
}
