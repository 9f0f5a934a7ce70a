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
        [.. typeof(Shelf).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Shelf)) && !type.IsAbstract)
            .SelectMany(type => ((Shelf)Activator.CreateInstance(type, true)!).Entries())]);

    static readonly Lazy<Dictionary<string, Synth>> Sounds = new(() => All.Where(entry => entry.Recipe is SoundRecipe)
        .ToDictionary(entry => $"{entry.Bundle}/{entry.Asset}", entry => ((SoundRecipe)entry.Recipe).Synth));

    /// <summary>What makes the sound of that bundle and clip.</summary>
    public static Synth? Sound(string name) => Sounds.Value.GetValueOrDefault(name);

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

    /// <summary>
    /// A speaker's clips and how many there are of each kind of greeting: generic, then for warriors, mages, scouts and assassins.
    /// The lines are single clips below the same folder.
    /// </summary>
    protected void Voice(string folder, double pitch, (int Generic, int Warrior, int Mage, int Scout, int Assassin) greetings = default, params string[] lines)
    {
        if (Q == "") voices.Add(new VoiceEntry(folder, pitch, [greetings.Generic, greetings.Warrior, greetings.Mage, greetings.Scout, greetings.Assassin], lines));
    }

    readonly List<VoiceEntry> voices = [];

    protected static ArtRecipe Art(string picture) => new(picture);

    /// <summary>The pictures "name/1" to "name/count".</summary>
    protected static ArtsRecipe Arts(string name, int count, int first = 1) => new([.. Range(first, first + count - 1).Select(i => new ArtRecipe($"{name}/{i}"))]);

    protected static ArtsRecipe Arts(params IEnumerable<string> pictures) => new([.. pictures.Select(picture => new ArtRecipe(picture))]);

    /// <summary>Fills every single-sprite field of the requested type with the picture "word/field"; lists and numbers come by field name.</summary>
    protected static SetRecipe Rest(string word, object? fields = null) =>
        new(word, fields?.GetType().GetProperties(BindingFlags.Public | BindingFlags.Instance).ToDictionary(field => field.Name, field => field.GetValue(fields)) ?? []);

    protected static TemplateRecipe Template(string path) => new(path);

    protected static DataRecipe Data(object value) => new(value);

    /// <summary>All numbers from the first to the last.</summary>
    protected static IEnumerable<int> Range(int first, int last) => Enumerable.Range(first, last - first + 1);
}

/// <summary>An asset's place and making.</summary>
public sealed record ShelfEntry(string Bundle, string Asset, Recipe Recipe, bool IsTwin, string Shelf);

/// <summary>What one speaker says.</summary>
public sealed record VoiceEntry(string Folder, double Pitch, IReadOnlyList<int> Greetings, IReadOnlyList<string> Lines);
