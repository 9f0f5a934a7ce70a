namespace KestroGames.Engine;

/// <summary>All sounding clips.</summary>
public static class Speakers
{
    static readonly List<Voice> voices = [];
    static SdlSound? device;
    static Headroom headroom = new();

    /// <summary>Tells each clip that begins to sound.</summary>
    public static event Action<AudioClip>? Began;

    /// <summary>From now on sounds are heard. On a machine without sound they go on in silence.</summary>
    public static void Open() => device = SdlSound.Open();

    public static void Close()
    {
        Forget();
        device?.Dispose();
        device = null;
    }

    internal static void Add(Voice voice)
    {
        voices.Add(voice);
        Began?.Invoke(voice.Clip);
        KeptSounds.Hear(voice.Clip);
        if (!voice.IsComing) device?.Follow(voice);
        Balance(0);
    }

    internal static void Step(double seconds)
    {
        foreach (var voice in voices)
        {
            voice.Advance(seconds);
            if (voice.Ended) device?.Release(voice);
            else if (!voice.IsComing) device?.Follow(voice);
        }
        voices.RemoveAll(v => v.Ended);
        Balance(seconds);
        KeptSounds.Trim(voices);
    }

    public static void Forget()
    {
        foreach (var voice in voices) device?.Release(voice);
        voices.Clear();
        Began = null;
        headroom = new();
    }

    static void Balance(double seconds)
    {
        if (device != null) device.Volume = headroom.Next(voices, seconds);
    }
}
