namespace KestroGames.Engine;

/// <summary>Sprites that belong together.</summary>
public sealed class SpriteAtlas(IReadOnlyList<Sprite> sprites)
{
    public IReadOnlyList<Sprite> Sprites { get; } = sprites;
}
