namespace KestroGames.Engine;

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
