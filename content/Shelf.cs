using System.Reflection;

namespace KestroGames.Content;

/// <summary>
/// Says which bundle holds which asset, one shelf per feature. <see cref="Fill"/> runs twice: for the full pictures and for their
/// low-resolution twins, whose names end in <see cref="Q"/>. Found by reflection; there is nothing to register.
/// </summary>
public abstract class Shelf
{
    /// <summary>What the names of low-resolution twins end in.</summary>
    public const string TwinSuffix = "_sd";

    readonly List<ShelfEntry> entries = [];

    /// <summary>"" for the full pictures, then "_sd" for the twins.</summary>
    protected string Q { get; private set; } = "";

    public abstract void Fill();

    /// <summary>Everything on all shelves.</summary>
    public static IReadOnlyList<ShelfEntry> All => Everything.Value;

    static readonly Lazy<IReadOnlyList<ShelfEntry>> Everything = new(() =>
    {
        var shelves = typeof(Shelf).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Shelf)) && !type.IsAbstract)
            .Select(type => (Shelf)Activator.CreateInstance(type, true)!).ToList();
        var entries = shelves.SelectMany(shelf => shelf.Entries()).ToList();
        entries.Add(CountVoices([.. shelves.SelectMany(shelf => shelf.voices)]));
        return entries;
    });

    /// <summary>The player of voices picks among them without asking whether a clip exists.</summary>
    static ShelfEntry CountVoices(IReadOnlyList<object> voices) => new("voicecounts", "voicecounts",
        Data(new { voiceCounts = voices.OfType<VoiceCount>().ToArray(), greetingCounts = voices.OfType<GreetingCount>().ToArray() }), false, nameof(Shelf));

    static readonly Lazy<Dictionary<string, Synth>> Synths = new(() => All.Where(entry => entry.Recipe is SoundRecipe)
        .ToDictionary(entry => $"{entry.Bundle}/{entry.Asset}", entry => ((SoundRecipe)entry.Recipe).Synth));

    /// <summary>What makes the sound of that bundle and clip.</summary>
    public static Synth? Sound(string name) => Synths.Value.GetValueOrDefault(name);

    List<ShelfEntry> Entries()
    {
        Fill();
        Q = TwinSuffix;
        Fill();
        return entries;
    }

    /// <summary>An asset in a bundle. Without a twin it exists once, and its names need no <see cref="Q"/>.</summary>
    protected void Put(string bundle, string asset, Recipe recipe, bool twin = true)
    {
        if (Q == "" || twin) entries.Add(new ShelfEntry(bundle, asset, recipe, Q != "", GetType().Name));
    }

    /// <summary>An asset called like its bundle.</summary>
    protected void Put(string bundle, Recipe recipe, bool twin = true) => Put(bundle, bundle[(bundle.LastIndexOf('/') + 1)..], recipe, twin);

    /// <summary>A sound; it has no twin.</summary>
    protected void Put(string bundle, string asset, Synth synth, bool twin = false) => Put(bundle, asset, new SoundRecipe(synth), twin);

    private protected void Sounds(string bundle, params (string Name, Synth Synth)[] sounds)
    {
        foreach (var (name, synth) in sounds) Put(bundle, name, synth);
    }

    /// <summary>What is heard behind a screen.</summary>
    private protected void Loop(string name, params string[] layers) => Loop(name, new Loop(layers));
    private protected void Loop(string name, Loop loop) => Put($"sounds/ambient/{name}", name, loop);

    /// <summary>
    /// What a speaker says when somebody comes in: at any time, in the morning, by day, in the evening and at night. One murmur serves all languages.
    /// </summary>
    private protected void Greetings(string speaker, Murmur voice, int generic, int morning = 0, int day = 0, int evening = 0, int night = 0)
    {
        Speak(speaker, voice, "generic", generic);
        Speak(speaker, voice, "morning", morning);
        Speak(speaker, voice, "day", day);
        Speak(speaker, voice, "evening", evening);
        Speak(speaker, voice, "night", night);
        if (Q == "") voices.AddRange(VoiceCount.Languages.Select(language => new GreetingCount(language, speaker, generic, morning, day, evening, night)));
    }

    /// <summary>A speaker's lines for one occasion. Without a count there is a single one, whose name has no number.</summary>
    private protected void Lines(string occasion, Murmur voice, string name, int count = 0)
    {
        Speak(occasion, voice, name, count);
        if (Q == "" && count > 0) voices.AddRange(VoiceCount.Languages.Select(language => new VoiceCount(language, occasion, count)));
    }

    void Speak(string folder, Murmur voice, string name, int count)
    {
        foreach (string language in VoiceCount.Languages)
            if (count == 0 && name is not ("morning" or "day" or "evening" or "night" or "generic")) Put($"sounds/voice/{language}/{folder}", name, voice);
            else foreach (int i in Range(1, count))
                Put($"sounds/voice/{language}/{folder}", $"{name}{i:00}", voice with { Syllables = voice.Syllables + i % 3 });
    }

    readonly List<object> voices = [];

    protected static ArtRecipe Art(string picture) => new(picture);

    /// <summary>The pictures "name/1" to "name/count".</summary>
    protected static ArtsRecipe Arts(string name, int count, int first = 1) =>
        new([.. Range(first, first + count - 1).Select(i => new ArtRecipe($"{name}/{i}"))]);

    protected static ArtsRecipe Arts(params IEnumerable<string> pictures) => new([.. pictures.Select(picture => new ArtRecipe(picture))]);

    /// <summary>Fills every single-sprite field of the requested type with the picture "word/field"; lists and numbers come by field name.</summary>
    protected static SetRecipe Rest(string word, object? fields = null) =>
        new(word, fields?.GetType().GetProperties(BindingFlags.Public | BindingFlags.Instance)
            .ToDictionary(field => field.Name, field => field.GetValue(fields)) ?? []);

    protected static TemplateRecipe Template(string path) => new(path);

    protected static DataRecipe Data(object value) => new(value);

    /// <summary>All numbers from the first to the last.</summary>
    protected static IEnumerable<int> Range(int first, int last) => Enumerable.Range(first, last - first + 1);
}
