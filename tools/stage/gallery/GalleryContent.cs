/*
 * Serves the game's content and adds the gallery's own files from a folder beside the program.
 * Pictures, sounds and fonts go straight to the game's source; only Package falls back to the
 * folder, and Names lists the templates of both.
 */
using KestroGames.Content;

namespace KestroGames.Varnquist.Stage;

/// <summary>The game's content, and the gallery's own screens beside it.</summary>
public sealed class GalleryContent(IContentSource game) : IContentSource
{
    static readonly string folder = Path.Combine(AppContext.BaseDirectory, "gallery");

    public PictureInfo? PictureInfo(string name) => game.PictureInfo(name);
    public SKImage? Pictures(string name, float scale) => game.Pictures(name, scale);
    public SoundData? Sounds(string name) => game.Sounds(name);
    public byte[]? Fonts(string name) => game.Fonts(name);

    public byte[]? Package(string path)
    {
        const string Screens = "screens/", Own = "screens/gallery/";
        // The game comes first, so a file of the gallery can add to its packages but never replace
        // one.
        if (game.Package(path) is { } bytes) return bytes;
        // Own is tested before Screens because it begins with it: "screens/gallery/a.xml" becomes
        // "a.xml", and so does "screens/a.xml". Any other path is kept whole, and a missing file
        // gives null.
        string file = path.HasPrefix(Own) ? path[Own.Length..] : path.HasPrefix(Screens) ? path[Screens.Length..] : path;
        return File.Exists(Path.Combine(folder, file)) ? File.ReadAllBytes(Path.Combine(folder, file)) : null;
    }

    public static IEnumerable<string> Names(string word)
    {
        return TemplateIndex.Game.Names.Concat(Below(folder, "gallery/"))
            .Where(n => n != "style" && n.Contains(word, StringComparison.OrdinalIgnoreCase)).Order();

        // Turns "sub\a.xml" into "gallery/sub/a"; without the folder there are no names, and no
        // exception.
        static IEnumerable<string> Below(string folder, string prefix) => !Directory.Exists(folder) ? [] :
            Directory.EnumerateFiles(folder, "*.xml", SearchOption.AllDirectories)
                .Select(f => prefix + Path.ChangeExtension(Path.GetRelativePath(folder, f), null).Replace('\\', '/'));
    }
}
