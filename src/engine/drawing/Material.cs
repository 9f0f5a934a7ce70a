namespace KestroGames.Engine;

/// <summary>A named effect with values. Writing a key that it lacks changes nothing.</summary>
public sealed class Material
{
    readonly Dictionary<string, object> values;

    public Material(string name, params (string Key, object Value)[] values)
        : this(name, values.ToDictionary(v => v.Key, v => v.Value)) { }

    Material(string name, Dictionary<string, object> values)
    {
        Name = name;
        this.values = values;
    }

    public string Name { get; }

    /// <summary>Counts changes, so that kept pictures know when they are old.</summary>
    public int Version { get; private set; }

    /// <summary>A new effect of that name with its default values.</summary>
    public static Material Named(string name) => Materials.Create(name);

    public Material Copy() => new(Name, new Dictionary<string, object>(values));

    public bool Has(string key) => values.ContainsKey(key);

    public T Get<T>(string key) => values.TryGetValue(key, out var value) && value is T typed ? typed : default!;
    public float GetFloat(string key) => Get<float>(key);
    public Color GetColor(string key) => Get<Color>(key);

    public void Set(string key, object value)
    {
        if (!values.TryGetValue(key, out var old) || old.Equals(value)) return;
        values[key] = value;
        Version++;
        Main.MarkDirty();
    }
}
