using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace KestroGames.PracticeWorld;

/// <summary>
/// The parts of the state that are in use. A command changes them freely; then either all changes are stored together or all are undone.
/// </summary>
sealed class Ledger
{
    static readonly JsonSerializerOptions Options = new()
    {
        Converters = { new ItemForm() },
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { LeaveOutComputed } },
    };

    sealed record Entry(object Part, string Stored);

    readonly Store store;
    readonly Dictionary<(Type Type, string Owner), Entry> entries = [];

    /// <summary>Documents that were filed since the last commit; null for one that was thrown away.</summary>
    readonly Dictionary<(string Kind, string Owner), string?> filed = [];

    public Ledger(Store store)
    {
        this.store = store;
        Clock = new WorldClock(Fetch<ClockMark>("") ?? new ClockMark(store.FormerMoment, 0, 0));
    }

    /// <summary>It is stored with every change.</summary>
    public WorldClock Clock { get; }

    /// <summary>A part of somebody's state. One that was never stored is as its class makes it.</summary>
    public T Part<T>(string owner, Action<T>? loaded = null) where T : class, new()
    {
        if (entries.TryGetValue((typeof(T), owner), out var entry)) return (T)entry.Part;
        string? stored = store.Read(typeof(T).Name, owner);
        var part = stored == null ? new T() : JsonSerializer.Deserialize<T>(stored, Options)!;
        entries[(typeof(T), owner)] = new Entry(part, stored ?? "");
        loaded?.Invoke(part);
        return part;
    }

    /// <summary>Null for a part that was never stored.</summary>
    public T? Find<T>(string owner) where T : class, new() =>
        entries.ContainsKey((typeof(T), owner)) || store.Read(typeof(T).Name, owner) != null ? Part<T>(owner) : null;

    /// <summary>Stores a document, or with null throws it away. Unlike a part it is not watched for changes, so that it costs later commands nothing.</summary>
    public void File<T>(string owner, T? document) where T : class =>
        filed[(typeof(T).Name, owner)] = document == null ? null : JsonSerializer.Serialize(document, Options);

    /// <summary>A copy of a filed document; null for none.</summary>
    public T? Fetch<T>(string owner) where T : class
    {
        string? text = filed.TryGetValue((typeof(T).Name, owner), out string? fresh) ? fresh : store.Read(typeof(T).Name, owner);
        return text == null ? null : JsonSerializer.Deserialize<T>(text, Options);
    }

    /// <summary>Stores every change in one step.</summary>
    public void Commit()
    {
        foreach (var ((type, owner), entry) in entries)
        {
            string text = JsonSerializer.Serialize(entry.Part, type, Options);
            if (text == entry.Stored) continue;
            filed[(type.Name, owner)] = text;
            // Writing over an entry disturbs no loop; adding one would.
            entries[(type, owner)] = entry with { Stored = text };
        }
        if (filed.Count == 0) return;
        File("", Clock.Mark);
        store.Save(filed);
        filed.Clear();
    }

    /// <summary>Forgets every change since the last <see cref="Commit"/>.</summary>
    public void Undo()
    {
        entries.Clear();
        filed.Clear();
    }

    /// <summary>A member that could not be read back is not stored, and so not even computed: computing it might load other parts.</summary>
    static void LeaveOutComputed(JsonTypeInfo type)
    {
        foreach (var property in type.Properties.Where(property => property.Set == null && property.AssociatedParameter == null).ToArray())
            type.Properties.Remove(property);
    }
}
