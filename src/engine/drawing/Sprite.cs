using System.Collections.Concurrent;

namespace KestroGames.Engine;

/// <summary>A picture's name, size and place in its texture. Its pixels are fetched when it is first drawn.</summary>
public sealed class Sprite
{
    static readonly ConcurrentDictionary<string, Sprite> named = new();

    /// <param name="picture">What <see cref="IContentSource.Pictures"/> knows it as; null for a sprite with pixels of its own.</param>
    public Sprite(string name, Vector2 size, Vector2 pivot, Border border = default, string? picture = null, SKImage? pixels = null)
    {
        Name = name;
        Size = size;
        Pivot = pivot;
        Border = border;
        Picture = picture;
        Pixels = pixels;
        TextureName = picture ?? name;
        TextureRect = new(0, 0, size.X, size.Y);
    }

    public string Name { get; }
    public Vector2 Size { get; }
    /// <summary>In full resolution: a low-resolution twin has half of it, but is no smaller on the screen.</summary>
    public Vector2 FullSize => Picture == null ? Size : Named(Picture).Size;
    /// <summary>0 to 1 in both directions, y upwards.</summary>
    public Vector2 Pivot { get; }
    public Border Border { get; }
    /// <summary>How far the pixels reach beyond the sprite's size, for shadows and glow.</summary>
    public Border Overflow { get; init; }
    public string TextureName { get; init; }
    public Area TextureRect { get; init; }
    public string? Picture { get; }

    /// <summary>Pixels of its own, for downloaded and generated pictures.</summary>
    public SKImage? Pixels { get; }

    /// <summary>The picture of that name; the same object each time. An unknown name gives a placeholder and a line in the log.</summary>
    public static Sprite Named(string picture) => named.GetOrAdd(picture, name =>
    {
        var info = ContentSource.Current.PictureInfo(name);
        if (info == null) Log.Error($"no picture \"{name}\"");
        return new Sprite(name, info?.Size ?? new(100), info?.Pivot ?? new(0.5f), info?.Border ?? default, name) { Overflow = info?.Overflow ?? default };
    });

    /// <summary>A downloaded picture, pivot in its middle; null when the bytes are none.</summary>
    public static Sprite? Decode(byte[] bytes)
    {
        var image = SKImage.FromEncodedData(bytes);
        return image == null ? null : FromImage("", image);
    }

    public static Sprite FromImage(string name, SKImage image) =>
        new(name, new(image.Width, image.Height), new(0.5f), pixels: image);

    public static void Forget() => named.Clear();
}
