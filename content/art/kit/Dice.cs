namespace KestroGames.Content;

/// <summary>
/// Randomness that depends on nothing but an id. Named values are hashed from id and name, so a new one changes no other;
/// the unnamed ones are a stream, for wobble and scattered details.
/// </summary>
public sealed class Dice
{
    const ulong Stride = 0x9E3779B97F4A7C15;

    /// <summary>What shows at first glance steps evenly through a family, so that neighbours differ and every value comes up.</summary>
    static readonly Dictionary<string, double> Steps = new()
    {
        ["plan"] = .6180339887, ["kind"] = .7548776662, ["colour"] = .5698402910, ["build"] = .8191725134, ["role"] = .6710436067,
        ["mood"] = .4142135624, ["race"] = .7320508076, ["top"] = .7548776662, ["body"] = .8191725134, ["hat"] = .6710436067,
        ["ears"] = .6180339887, ["legs"] = .7548776662, ["shape"] = .6180339887, ["crest"] = .7548776662, ["front"] = .5698402910,
        ["emblem"] = .8191725134, ["material"] = .4142135624, ["guard"] = .7548776662, ["pommel"] = .5698402910, ["field"] = .7320508076,
    };

    readonly Dictionary<string, double>? told;
    readonly ulong seed;
    ulong stream;

    public Dice(long id) => stream = seed = Scramble((ulong)id * Stride + 77);

    public Dice(string id) : this((long)Hash(id)) { }

    /// <summary>Some of the named values are told beforehand: the name, the choice, and how many there are.</summary>
    public Dice(string id, params (string Name, int Choice, int Count)[] told) : this(id) =>
        this.told = told.ToDictionary(value => value.Name, value => (value.Choice + .5) / value.Count);

    /// <summary>The running number within a family; without one (-1) every named value is a plain hash.</summary>
    public int Number { get; set; } = -1;

    public double Next() => ToUnit(Scramble(stream += Stride));
    public double Between(double least, double most) => least + (most - least) * Next();
    public double Swing(double most) => (Next() * 2 - 1) * most;
    public int Below(int count) => (int)(Next() * count);
    public bool Chance(double share) => Next() < share;
    public T Pick<T>(params ReadOnlySpan<T> choices) => choices[Below(choices.Length)];

    public double Next(string name)
    {
        if (told != null && told.TryGetValue(name, out double choice)) return choice;
        if (Number < 0 || !Steps.TryGetValue(name, out double step)) return ToUnit(Scramble(seed ^ Hash(name)));
        double value = Hash(name) % 997 / 997.0 + (Number + .5) * step;
        return value - Math.Floor(value);
    }

    public double Between(string name, double least, double most) => least + (most - least) * Next(name);
    public int Below(string name, int count) => (int)(Next(name) * count);
    public bool Chance(string name, double share = .5) => Next(name) < share;
    public T Pick<T>(string name, params ReadOnlySpan<T> choices) => choices[Below(name, choices.Length)];

    /// <summary>A value from 0 to 1 for a pair of numbers, without any state.</summary>
    public static double At(int seed, int index = 0)
    {
        uint hash = (uint)seed * 374761393u + (uint)index * 668265263u;
        hash = (hash ^ (hash >> 13)) * 1274126177u;
        return ((hash ^ (hash >> 16)) & 0xffffff) / 16777216.0;
    }

    /// <summary>As <see cref="At"/>, from -1 to 1.</summary>
    public static double SwingAt(int seed, int index = 0) => At(seed, index) * 2 - 1;

    /// <summary>A smooth random line from -1 to 1, changing over about one unit.</summary>
    public static double Noise(int seed, double position)
    {
        int cell = (int)Math.Floor(position);
        double part = position - cell;
        part = part * part * (3 - 2 * part);
        return SwingAt(seed, cell) * (1 - part) + SwingAt(seed, cell + 1) * part;
    }

    public static ulong Hash(string text)
    {
        ulong hash = 1469598103934665603;
        foreach (char letter in text) hash = (hash ^ letter) * 1099511628211;
        return hash;
    }

    static double ToUnit(ulong bits) => (bits >> 11) / (double)(1UL << 53);

    static ulong Scramble(ulong bits)
    {
        bits = (bits ^ (bits >> 30)) * 0xBF58476D1CE4E5B9;
        bits = (bits ^ (bits >> 27)) * 0x94D049BB133111EB;
        return bits ^ (bits >> 31);
    }
}
