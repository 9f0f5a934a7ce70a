using System.Collections.Concurrent;
using System.Text;

namespace KestroGames.Content;

/// <summary>The texts of all languages. One line is an ID, " = " and the text; "[quest_title_*]" begins a group whose lines give only
/// what replaces the star, until "[*]"; an indented line continues the one above; "@id" repeats another text; "#" begins a comment.</summary>
public static class TextFiles
{
    const string English = "en";

    static readonly ConcurrentDictionary<string, Lazy<byte[]>> packed = new();
    static readonly ConcurrentDictionary<string, Dictionary<string, string>> read = new();

    static string Folder => Path.Combine(AppContext.BaseDirectory, "content", "texts");

    /// <summary>The first of the device's languages that has texts of its own, else English.</summary>
    public static string DeviceLanguage => Device.Languages.FirstOrDefault(IsWritten) ?? English;

    /// <summary>Whether a language has texts of its own.</summary>
    public static bool IsWritten(string language) => Directory.Exists(Path.Combine(Folder, language));

    /// <summary>A language's file for the client: pairs of ID and text, sorted. What a language lacks stands there in English.</summary>
    public static byte[] Pack(string language) => Keep(packed, language, () => new(() =>
    {
        var texts = new Dictionary<string, string>(Texts(English));
        if (language != English)
            foreach (var (id, text) in Texts(language)) texts[id] = text;
        return Write(texts);
    })).Value;

    /// <summary>A single text, in English where the language lacks it; null when there is none.</summary>
    public static string? Find(string language, string id) =>
        Texts(language).GetValueOrDefault(id) ?? (language == English ? null : Find(English, id));

    /// <summary>Corrections made after a release. Where there are none, a text is repeated: clients take an empty file for a failure.</summary>
    public static byte[] PackLater(string language)
    {
        const string anyText = "yesterday";
        var texts = ReadFolder(Path.Combine(Folder, language, "later"), null);
        if (texts.Count == 0) texts[anyText] = Find(language, anyText)!;
        return Write(texts);
    }

    /// <param name="problems">Receives each doubled ID, dangling repetition and unreadable line with its place.</param>
    public static Dictionary<string, string> Read(string language, List<string>? problems = null)
    {
        var texts = ReadFolder(Path.Combine(Folder, language), problems);
        if (!texts.ContainsKey(PetHaunt.UsualHint)) return texts;
        foreach (var (id, hint) in PetHaunt.Hints(part => texts[part])) texts[id] = hint;
        return texts;
    }

    static Dictionary<string, string> Texts(string language) => Keep(read, language, () => Read(language));

    /// <summary>Besides English only the language used last is kept: each takes some megabytes.</summary>
    static T Keep<T>(ConcurrentDictionary<string, T> kept, string language, Func<T> make)
    {
        if (kept.TryGetValue(language, out var known)) return known;
        foreach (string other in kept.Keys.Where(other => other != English)) kept.TryRemove(other, out _);
        return kept.GetOrAdd(language, _ => make());
    }

    static Dictionary<string, string> ReadFolder(string folder, List<string>? problems)
    {
        var texts = new Dictionary<string, string>();
        if (!Directory.Exists(folder)) return texts;
        var places = new Dictionary<string, string>();
        foreach (string file in Directory.GetFiles(folder, "*.txt").Order(StringComparer.Ordinal))
            ReadFile(file, (id, text, place) =>
            {
                if (places.TryGetValue(id, out string? first)) problems?.Add($"{place}: {id} already stands in {first}");
                else
                {
                    places[id] = place;
                    texts[id] = text;
                }
            }, problems);
        foreach (var (id, text) in texts.ToArray())
        {
            if (!text.StartsWith('@')) continue;
            if (texts.TryGetValue(text[1..], out string? other) && !other.StartsWith('@')) texts[id] = other;
            else problems?.Add($"{places[id]}: {id} repeats {text[1..]}, which is no text");
        }
        return texts;
    }

    static void ReadFile(string file, Action<string, string, string> add, List<string>? problems)
    {
        string group = "*", id = "", place = "";
        StringBuilder text = new();
        int number = 0;
        foreach (string line in File.ReadLines(file).Append("#"))
        {
            number++;
            if (line.Length > 0 && char.IsWhiteSpace(line[0]) && line.Trim() != "" && id != "")
            {
                text.Append(' ').Append(line.Trim());
                continue;
            }
            if (id != "") add(id, text.ToString(), place);
            id = "";
            string trimmed = line.Trim();
            if (trimmed == "" || trimmed.StartsWith('#')) continue;
            if (trimmed.StartsWith('[') && trimmed.EndsWith(']'))
            {
                group = trimmed[1..^1];
                continue;
            }
            place = $"{Path.GetFileName(file)}({number})";
            int divider = (trimmed + " ").IndexOf(" = ", StringComparison.Ordinal);
            if (divider < 0)
            {
                problems?.Add($"{place}: no \" = \" in \"{trimmed}\"");
                continue;
            }
            id = group.Replace("*", trimmed[..divider].Trim());
            text.Clear().Append(divider + 3 > trimmed.Length ? "" : trimmed[(divider + 3)..].Trim());
        }
    }

    static byte[] Write(Dictionary<string, string> texts)
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream, Encoding.UTF8);
        foreach (var (id, text) in texts.OrderBy(t => t.Key, StringComparer.Ordinal))
        {
            writer.Write(id);
            writer.Write(text);
        }
        writer.Flush();
        return stream.ToArray();
    }
}
