namespace KestroGames.Engine;

/// <summary>A sound whose samples are made when it is first heard or measured, and again when they had to make room.</summary>
public sealed class AudioClip
{
    readonly Func<SoundData> make;
    Lazy<SoundData> data;
    Task? making;
    double? seconds;

    public AudioClip(string name, SoundData data) : this(name, () => data) => Prepare();

    public AudioClip(string name, Func<SoundData> make)
    {
        Name = name;
        this.make = make;
        data = new(Make);
    }

    public string Name { get; }
    public double Seconds => seconds ??= Data.Seconds;
    internal SoundData Data => data.Value;

    /// <summary>Makes the samples now, on whatever thread.</summary>
    internal void Prepare() => _ = data.Value;

    /// <summary>Has the samples made in the background; true once they are there.</summary>
    internal bool PrepareAside() => data.IsValueCreated || (making ??= Task.Run(Prepare)).IsCompleted;

    internal void DropSamples() => (data, making) = (new(Make), null);

    /// <summary>A sound that cannot be made is silent, and nothing else stops.</summary>
    SoundData Make()
    {
        try
        {
            var made = make();
            KeptSounds.Add(this, made);
            return made;
        }
        catch (Exception e)
        {
            Log.Exception($"sound {Name}", e);
            return new SoundData([]);
        }
    }
}
