namespace KestroGames.Engine;

public sealed class AudioClip
{
    readonly Lazy<SoundData> data;
    Task? making;

    public AudioClip(string name, SoundData data) : this(name, () => data) => Prepare();

    /// <summary>A clip whose samples are made when it is first heard or measured.</summary>
    public AudioClip(string name, Func<SoundData> make)
    {
        Name = name;
        data = new(() => Make(name, make));
    }

    public string Name { get; }
    public double Seconds => Data.Seconds;
    internal SoundData Data => data.Value;

    /// <summary>Makes the samples now, on whatever thread.</summary>
    internal void Prepare() => _ = data.Value;

    /// <summary>Has the samples made in the background; true once they are there.</summary>
    internal bool PrepareAside() => data.IsValueCreated || (making ??= Task.Run(Prepare)).IsCompleted;

    /// <summary>A sound that cannot be made is silent, and nothing else stops.</summary>
    static SoundData Make(string name, Func<SoundData> make)
    {
        try
        {
            return make();
        }
        catch (Exception e)
        {
            Log.Exception($"sound {name}", e);
            return new SoundData([]);
        }
    }
}
