namespace KestroGames.Engine;

/// <summary>Sprites by name.</summary>
public sealed class SpriteAtlas(IReadOnlyList<Sprite> sprites)
{
    readonly Dictionary<string, Sprite> byName = sprites.ToDictionary(s => s.Name);

    public IReadOnlyList<Sprite> Sprites { get; } = sprites;

    public Sprite? Get(string name) => byName.GetValueOrDefault(name);
}
