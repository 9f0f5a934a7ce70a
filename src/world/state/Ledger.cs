using System.Text.Json;

namespace KestroGames.PracticeWorld;

/// <summary>
/// The parts of the state that are in use. A command changes them freely; then either all changes are stored together or all are undone.
/// </summary>
/// <param name="now">Seconds since 1970.</param>
sealed class Ledger(Store store, Func<long> now)
{
    const string Moment = "Moment";

    static readonly JsonSerializerOptions Options = new() { Converters = { new ItemForm() } };

    sealed record Entry(object Part, string Stored);

    readonly Dictionary<(Type Type, string Owner), Entry> entries = [];

    /// <summary>When something was last stored.</summary>
    public long LastCommit => long.Parse(store.Read(Moment, "") ?? "0", CultureInfo.InvariantCulture);

    /// <summary>A part of somebody's state. One that was never stored is as its class makes it.</summary>
    public T Part<T>(string owner, Action<T>? loaded = null) where T : class, new()
    {
        if (entries.TryGetValue((typeof(T), owner), out var entry)) return (T)entry.Part;
        var stored = store.Read(typeof(T).Name, owner);
        var part = stored == null ? new T() : JsonSerializer.Deserialize<T>(stored, Options)!;
        entries[(typeof(T), owner)] = new Entry(part, stored ?? "");
        loaded?.Invoke(part);
        return part;
    }

    /// <summary>Null for a part that was never stored.</summary>
    public T? Find<T>(string owner) where T : class, new() =>
        entries.ContainsKey((typeof(T), owner)) || store.Read(typeof(T).Name, owner) != null ? Part<T>(owner) : null;

    /// <summary>Stores every change in one step.</summary>
    public void Commit()
    {
        var changed = new List<(string, string, string)>();
        foreach (var ((type, owner), entry) in entries)
        {
            var text = JsonSerializer.Serialize(entry.Part, type, Options);
            if (text == entry.Stored) continue;
            changed.Add((type.Name, owner, text));
            entries[(type, owner)] = entry with { Stored = text };
        }
        if (changed.Count > 0) changed.Add((Moment, "", now().ToString(CultureInfo.InvariantCulture)));
        store.Save(changed);
    }

    /// <summary>Forgets every change since the last <see cref="Commit"/>.</summary>
    public void Undo() => entries.Clear();
}
