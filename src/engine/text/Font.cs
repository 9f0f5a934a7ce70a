namespace KestroGames.Engine;

/// <summary>A typeface with the fonts that help out where it lacks a glyph.</summary>
public sealed class Font(string name)
{
    public static readonly Font Regular = new("regular");
    public static readonly Font Bold = new("bold");
    public static readonly Font Italic = new("italic");
    public static readonly Font BoldItalic = new("bolditalic");

    public string Name { get; } = name;

    /// <summary>Asked in order of arrival.</summary>
    public List<Font> Fallbacks { get; } = [];

    public bool HasGlyph(int codePoint) => true;

    /// <summary>A font of the machine, or null.</summary>
    public static Font? FromSystem(string family) => null;

    public static Font Named(string name) => name switch
    {
        "bold" => Bold,
        "italic" => Italic,
        "bolditalic" => BoldItalic,
        "regular" => Regular,
        _ => new Font(name),
    };
}
