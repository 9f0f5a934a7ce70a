namespace KestroGames.Content;

/// <summary>
/// Finds a template by its file's name, in whichever feature's folder it lies: "Tavern" is tavern/Tavern.xml.
/// The files of all folders called "parts" are the elements that templates are made of: "parts/ThirstBar" is tavern/parts/ThirstBar.xml.
/// </summary>
public sealed class TemplateIndex
{
    const string Parts = "parts";

    static readonly Lazy<TemplateIndex> game = new(() =>
        new(Directory.EnumerateFiles(Path.Combine(AppContext.BaseDirectory, "content", "screens"), "*.xml", SearchOption.AllDirectories)));

    readonly Dictionary<string, string> files = [];

    /// <exception cref="InvalidDataException">Two files have one name.</exception>
    public TemplateIndex(IEnumerable<string> paths)
    {
        foreach (string path in paths)
        {
            string name = Path.GetFileNameWithoutExtension(path);
            if (Path.GetFileName(Path.GetDirectoryName(path)) == Parts) name = $"{Parts}/{name}";
            if (!files.TryAdd(name, path)) throw new InvalidDataException($"Two templates are called \"{name}\": {files[name]} and {path}");
        }
    }

    public static TemplateIndex Game => game.Value;

    public IEnumerable<string> Names => files.Keys;

    public byte[]? Read(string name) => files.TryGetValue(name, out string? path) ? File.ReadAllBytes(path) : null;
}
