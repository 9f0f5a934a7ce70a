namespace KestroGames.Engine;

/// <summary>A named effect with values. Writing a key that it lacks changes nothing.</summary>
public sealed class Material
{
    readonly Dictionary<string, object?> values;
    ColorMatrix? colors;
    int coloredFor = -1;

    internal Material(string name, Effect effect, IEnumerable<KeyValuePair<string, object?>> values)
    {
        Name = name;
        Effect = effect;
        this.values = new(values);
    }

    public string Name { get; }

    /// <summary>Counts changes, so that kept pictures know when they are old.</summary>
    public int Version { get; private set; }

    internal Effect Effect { get; }

    /// <summary>The recolouring for the present values.</summary>
    internal ColorMatrix? Colors
    {
        get
        {
            if (coloredFor == Version) return colors;
            coloredFor = Version;
            return colors = Effect.Colors(this);
        }
    }

    /// <summary>A new effect of that name with its default values.</summary>
    public static Material Named(string name) => Materials.Create(name);

    public Material Copy() => new(Name, Effect, values);

    public bool Has(string key) => values.ContainsKey(key);

    public T Get<T>(string key) => values.TryGetValue(key, out object? value) && value is T typed ? typed : default!;
    public float GetFloat(string key) => Get<float>(key);
    public Color GetColor(string key) => Get<Color>(key);

    /// <summary>Textures are given as sprites.</summary>
    public void Set(string key, object? value)
    {
        if (!values.TryGetValue(key, out object? old) || Equals(old, value)) return;
        values[key] = value;
        Version++;
        Main.MarkDirty();
    }
}
