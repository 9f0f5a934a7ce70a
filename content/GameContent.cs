using System.Numerics;

namespace KestroGames.Content;

/// <summary>Everything seen and heard, made from its name on the thread that asks for it.</summary>
/// <param name="cacheFolder">Where painted pictures are kept; none for the place that all programs of this user share.</param>
public sealed class GameContent(string? cacheFolder = null) : IContentSource
{
    const string Languages = "assets/lang/", Screens = "screens/";

    static readonly PictureCache shared = new(Path.Combine(Files.UserFolder, "pictures"));

    readonly PictureCache cache = cacheFolder == null ? shared : new(cacheFolder);

    public PictureInfo? PictureInfo(string name)
    {
        var art = new ArtName(name);
        var painter = Painter.For(art);
        var size = painter.Size(art);
        var pivot = painter.Pivot(art);
        return new PictureInfo(new Vector2(size.Width, size.Height), new Vector2(pivot.X, pivot.Y), Insets(painter.Border(art)), Insets(painter.Overflow(art)));
    }

    static Border Insets(SKRect sides) => new(sides.Left, sides.Top, sides.Right, sides.Bottom);

    public SKImage? Pictures(string name, float scale)
    {
        var art = new ArtName(name);
        if (cache.Read(art, scale) is { } kept) return kept;
        var painted = MissingArt.Picture(art, scale, out bool missing);
        if (missing) MissingArt.Tell(art);
        else cache.Keep(art, scale, painted);
        return painted;
    }

    public SoundData? Sounds(string name) => Shelf.Sound(name) is { } synth ? new SoundData(synth.Perform(new Dice(name)), Synth.Rate) : null;

    public byte[]? Fonts(string name) => name switch
    {
        "regular" => cache.Font(name, () => Tallowby.Regular),
        "bold" => cache.Font(name, () => Tallowby.Bold),
        "italic" => cache.Font(name, () => Tallowby.Italic),
        "bolditalic" => cache.Font(name, () => Tallowby.BoldItalic),
        "cipher" => cache.Font(name, () => Tallowby.Cipher),
        _ => null,
    };

    /// <summary>
    /// What the start soon asks for is made in the background: the letters, the two weights side by side, the list of bundles, and the texts.
    /// </summary>
    /// <param name="language">Empty for English.</param>
    public void Prepare(string language)
    {
        foreach (string[] weight in (string[][])[["regular", "italic"], ["bold", "bolditalic"]])
            Task.Run(() => Array.ForEach(weight, name => Fonts(name)));
        Task.Run(() => Bundles.Manifest);
        Task.Run(() => TextFiles.Pack(language == "" ? "en" : language));
    }

    /// <summary>Language files, templates, files beside the program, and bundles by name.</summary>
    public byte[]? Package(string path)
    {
        if (path.StartsWith(Languages, StringComparison.Ordinal)) return TextFiles.Pack(path[Languages.Length..]);
        if (path.StartsWith(Screens, StringComparison.Ordinal)) return TemplateIndex.Game.Read(Path.ChangeExtension(path[Screens.Length..], null));
        string file = Path.Combine(AppContext.BaseDirectory, "content", path);
        return File.Exists(file) ? File.ReadAllBytes(file) : Bundles.Read(path);
    }
}
