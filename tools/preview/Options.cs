/*
 * Reads the command line into one record for the preview program. Read goes through the words
 * once, collects them in locals and builds the record at the end, or returns null as soon as a
 * word does not fit. Name, state and sizes are only checked for form here, not for whether such a
 * screen exists.
 */
namespace KestroGames.Varnquist.Preview;

/// <summary>What the command line asks for.</summary>
sealed record Options(string Name, string? Output, string State, bool Portrait, (int Width, int Height) Size, bool List)
{
    /// <summary>A painter's word, or a picture's name, to be shown without any screen.</summary>
    public string Sheet { get; init; } = "";
    public float Scale { get; init; } = 1;
    public bool Grey { get; init; }

    public string Language { get; init; } = "en";

    /// <summary>The texts of all screens whose names begin so are read, instead of a picture made.</summary>
    public string? Proofread { get; init; }

    /// <summary>In a window, to play with, instead of a picture.</summary>
    public bool Window { get; init; }

    /// <summary>The whole log is printed, not only the faults.</summary>
    public bool Logs { get; init; }

    public const string Usage = """
        preview NAME [--out FILE.png | --window] [--state STATE] [--portrait] [--size 1280x720] [--language de] [--log]
        preview --list [WORD]
        preview --proofread [WORD] [--portrait] [--language de]
        preview --sheet WORD|word/1-20 [--scale 0.5] [--grey] [--out FILE.png]
        """;

    /// <summary>Null when the words make no sense.</summary>
    public static Options? Read(string[] words)
    {
        string name = "", state = "", sheet = "", language = "en";
        float scale = 1;
        string? output = null, proofread = null;
        bool portrait = false, list = false, grey = false, window = false, logs = false;
        (int, int)? size = null;
        for (int i = 0; i < words.Length; i++)
        {
            // An option that lacks its value fails its guard, and as it begins with "-" it cannot
            // be a name either, so it ends in the default case and Read returns null.
            bool more = i + 1 < words.Length;
            switch (words[i])
            {
                // Takes no value of its own: in "--list Tav" the second word becomes the name, by
                // which the list is narrowed.
                case "--list": list = true; break;
                case "--portrait": portrait = true; break;
                case "--grey": grey = true; break;
                case "--log": logs = true; break;
                // The value is optional: at the end or before another option it becomes "", which
                // means all screens, while null means that no proofreading was asked for.
                case "--proofread": proofread = more && !words[i + 1].StartsWith('-') ? words[++i] : ""; break;
                case "--window": window = true; break;
                case "--language" when more: language = words[++i]; break;
                case "--sheet" when more: sheet = words[++i]; break;
                // The guard moves i on even when the number is unreadable. That does no harm,
                // since the switch still looks at "--scale", which no later case takes, and Read
                // returns null.
                case "--scale" when more && float.TryParse(words[++i], CultureInfo.InvariantCulture, out float read): scale = read; break;
                case "--out" when more: output = words[++i]; break;
                case "--state" when more: state = words[++i]; break;
                case "--size" when more && TryReadSize(words[++i], out var read): size = read; break;
                // Only the first bare word is the name; a second one makes the whole line invalid.
                case var word when !word.StartsWith('-') && name == "": name = word; break;
                default: return null;
            }
        }
        // The usual size is chosen after the loop, so --portrait counts wherever it stands.
        return name == "" && !list && sheet == "" && proofread == null
            ? null
            : new(name, output, state, portrait, size ?? Stage.StageContent.UsualSize(portrait), list)
            {
                Sheet = sheet,
                Scale = scale,
                Grey = grey,
                Proofread = proofread,
                Window = window,
                Logs = logs,
                Language = language,
            };
    }

    /// <summary>
    /// "1280x720" gives (1280, 720); "1280", "0x720" and "axb" are refused.
    /// </summary>
    static bool TryReadSize(string text, out (int, int) size)
    {
        string[] sides = text.Split('x');
        size = default;
        if (sides.Length != 2 || !int.TryParse(sides[0], CultureInfo.InvariantCulture, out int width)
            || !int.TryParse(sides[1], CultureInfo.InvariantCulture, out int height) || width < 1 || height < 1) return false;
        size = (width, height);
        return true;
    }
}
