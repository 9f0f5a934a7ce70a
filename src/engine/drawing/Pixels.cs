using System.Collections.Concurrent;

namespace KestroGames.Engine;

/// <summary>Pixels of sprites, asked from the content source when first drawn and dropped under memory pressure.</summary>
public static class Pixels
{
    static readonly ConcurrentDictionary<string, SKImage?> painted = new();

    /// <summary>The sprite's pixels, waiting for them if need be.</summary>
    public static SKImage? Of(Sprite sprite, float scale) =>
        sprite.Pixels ?? (sprite.Picture is { } name ? painted.GetOrAdd(name, n => ContentSource.Current.Pictures(n, scale)) : null);

    public static void Drop() => painted.Clear();

    public static void Forget() => Drop();
}
