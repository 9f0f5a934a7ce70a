using System.Collections.ObjectModel;

namespace KestroGames.Engine;

/// <summary>A typeface with the fonts that help out where it lacks a glyph. After them the machine's own fonts are asked.</summary>
public sealed class Font
{
    const int MostWords = 20000;

    static readonly Dictionary<string, Font> named = [];

    /// <summary>How the machine calls a language, and a letter that only its fonts have.</summary>
    static readonly Dictionary<string, (string Tag, char Letter)> languages = new()
    {
        ["ja"] = ("ja", 'あ'), ["zh"] = ("zh-CN", '们'), ["ko"] = ("ko", '한'), ["el"] = ("el", 'ω'), ["ru"] = ("ru", 'ж'),
    };

    public static readonly Font Regular = new("regular");
    public static readonly Font Bold = new("bold", bold: true);
    public static readonly Font Italic = new("italic", italic: true, fallbacks: Regular.Fallbacks);
    public static readonly Font BoldItalic = new("bolditalic", bold: true, italic: true, fallbacks: Bold.Fallbacks);

    readonly Dictionary<string, ShapedWord> words = [];
    readonly SKTypeface? given;
    readonly bool bold, italic;
    FontFace? face;
    IContentSource? source;
    int shapedFor;

    public Font(string name) : this(name, bold: false) { }

    Font(string name, bool bold = false, bool italic = false, SKTypeface? given = null, Collection<Font>? fallbacks = null)
    {
        Name = name;
        this.bold = bold;
        this.italic = italic;
        this.given = given;
        Fallbacks = fallbacks ?? NewFallbacks();
    }

    public string Name { get; }

    /// <summary>Asked in order of arrival. The slanted fonts share the list of their upright ones.</summary>
    public Collection<Font> Fallbacks { get; }

    /// <summary>Counts the changes after which texts look different.</summary>
    internal static int Generation { get; private set; }

    /// <summary>Whether the font or one of its fallbacks has it. The machine's own fonts don't count: nobody knows how they look.</summary>
    public bool HasGlyph(int codePoint) => Face.Has(codePoint) || Fallbacks.Any(f => f.Face.Has(codePoint));

    /// <summary>A font of the machine, or null.</summary>
    public static Font? FromSystem(string family)
    {
        var found = SKFontManager.Default.MatchFamily(family);
        return found == null ? null : new(family, given: found);
    }

    /// <summary>A font of the machine with the letters of a language, "ja" for example; null when it has none.</summary>
    public static Font? ForLanguage(string language)
    {
        var (tag, letter) = languages.GetValueOrDefault(language, (language, 'a'));
        var found = SKFontManager.Default.MatchCharacter(null, SKFontStyle.Normal, [tag], letter);
        return found == null ? null : new(found.FamilyName, given: found);
    }

    /// <summary>The font that the content source has under that name; the same object each time.</summary>
    public static Font Named(string name)
    {
        foreach (var own in (ReadOnlySpan<Font>)[Regular, Bold, Italic, BoldItalic])
            if (own.Name == name) return own;
        if (!named.TryGetValue(name, out var font)) named[name] = font = new(name);
        return font;
    }

    /// <summary>The sibling for bold or slanted stretches of a text; a font without one is thickened and slanted.</summary>
    internal Font Styled(bool bolder, bool slanted)
    {
        bool wantBold = bold || bolder, wantItalic = italic || slanted;
        if (wantBold == bold && wantItalic == italic) return this;
        if (this == Regular || this == Bold || this == Italic)
            return wantBold ? wantItalic ? BoldItalic : Bold : Italic;
        string key = $"{Name}/{(wantBold ? "b" : "")}{(wantItalic ? "i" : "")}";
        if (!named.TryGetValue(key, out var font))
            named[key] = font = new(Name, wantBold, wantItalic, given ?? Face.Typeface, Fallbacks);
        return font;
    }

    /// <summary>Every word is shaped once, at size 1.</summary>
    internal ShapedWord Shape(string word)
    {
        var own = Face;
        if (shapedFor != Generation || words.Count > MostWords)
        {
            words.Clear();
            shapedFor = Generation;
        }
        if (!words.TryGetValue(word, out var shaped)) words[word] = shaped = ShapedWord.Make(word, own, FaceFor);
        return shaped;
    }

    internal FontFace Face
    {
        get
        {
            if (face != null && source == ContentSource.Current) return face;
            source = ContentSource.Current;
            words.Clear();
            return face = FontFace.Of(given ?? Load(), bold, italic);
        }
    }

    SKTypeface Load()
    {
        if (source!.Fonts(Name) is { } bytes && SKTypeface.FromData(SKData.CreateCopy(bytes)) is { } found) return found;
        if (this != Regular && source.Fonts(Regular.Name) != null) return Regular.Face.Typeface;
        return SKFontManager.Default.MatchFamily(null) ?? SKTypeface.Default;
    }

    FontFace FaceFor(int codePoint)
    {
        foreach (var fallback in Fallbacks)
            if (fallback.Face.Has(codePoint)) return FontFace.Of(fallback.Face.Typeface, bold, italic);
        return FontFace.OfSystem(codePoint, bold, italic) ?? Face;
    }

    static Collection<Font> NewFallbacks()
    {
        var list = new ObservableCollection<Font>();
        list.CollectionChanged += (_, _) =>
        {
            Generation++;
            Main.MarkDirty();
        };
        return list;
    }

    public static void Forget()
    {
        named.Clear();
        foreach (var font in (ReadOnlySpan<Font>)[Regular, Bold]) font.Fallbacks.Clear();
    }
}
