namespace KestroGames.Engine;

/// <summary>All sounding clips.</summary>
public static class Speakers
{
    /// <summary>Seconds that the device may be behind. One that hangs would else gather all sounds, and play them at once when it goes on.</summary>
    const double Patience = 10;

    static readonly List<Voice> voices = [];
    static SdlSound? device;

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
        Balance();
        if (!voice.IsComing) device?.Follow(voice);
    }

    internal static void Step(double seconds)
    {
        Balance();
        foreach (var voice in voices)
        {
            voice.Advance(seconds);
            if (voice.Stopped || voice.Overtime > Patience || (voice.Ended && !SdlSound.HasMore(voice))) device?.Release(voice);
            else if (!voice.Ended && !voice.IsComing) device?.Follow(voice);
        }
        voices.RemoveAll(v => v.Ended && v.Handle == 0);
        KeptSounds.Trim(voices);
    }

    public static void Forget()
    {
        foreach (var voice in voices) device?.Release(voice);
        voices.Clear();
        Began = null;
    }

    /// <summary>Could they be too loud together, if all were at their highest in the same moment?</summary>
    static void Balance()
    {
        if (device == null) return;
        float highest = 0;
        foreach (var voice in voices)
            if (!voice.Stopped && !voice.IsComing) highest += voice.Volume * voice.Clip.Data.Peak;
        device.KeepsHeadroom = highest > Headroom.Full || Headroom.IsNeeded;
    }
}
