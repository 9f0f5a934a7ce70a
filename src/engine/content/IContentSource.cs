namespace KestroGames.Engine;

/// <summary>What is known of a picture without painting it.</summary>
/// <param name="Border">Insets of a nine-slice, measured from the edge of <paramref name="Size"/>.</param>
/// <param name="Overflow">How far the painting reaches beyond its size on each side, for shadows and glow. Layouts need not know of it.</param>
public sealed record PictureInfo(Vector2 Size, Vector2 Pivot, Border Border = default, Border Overflow = default);

/// <summary>A sound's samples: 44.1 kHz, mono.</summary>
public sealed record SoundData(float[] Samples, int Rate = 44100)
{
    public double Seconds => Samples.Length / (double)Rate;
}

/// <summary>All that the engine asks of content. Any thread may call it.</summary>
public interface IContentSource
{
    /// <summary>Null for a name that nobody draws.</summary>
    PictureInfo? PictureInfo(string name);

    /// <summary>The painted picture with its overflow. <paramref name="scale"/> is pixels per unit of <see cref="PictureInfo.Size"/>, at most 1.</summary>
    SKImage? Pictures(string name, float scale);

    SoundData? Sounds(string name);

    /// <summary>A font file's bytes: "regular", "bold", "italic", "bolditalic", "cipher".</summary>
    byte[]? Fonts(string name);

    /// <summary>A file packed inside the program, by its path: language files, templates, bundle records.</summary>
    byte[]? Package(string path);
}
