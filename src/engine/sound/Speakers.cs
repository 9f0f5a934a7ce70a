namespace KestroGames.Engine;

/// <summary>All sounding clips.</summary>
static class Speakers
{
    static readonly List<Voice> voices = [];

    /// <summary>Null: silence.</summary>
    public static ISoundDevice? Device { get; set; }

    public static void Add(Voice voice)
    {
        voices.Add(voice);
        Device?.Follow(voice);
    }

    public static void Step(double seconds)
    {
        foreach (var voice in voices)
        {
            voice.Advance(seconds);
            if (voice.Ended) Device?.Release(voice);
            else Device?.Follow(voice);
        }
        voices.RemoveAll(v => v.Ended);
    }

    public static void Forget()
    {
        foreach (var voice in voices) Device?.Release(voice);
        voices.Clear();
    }
}
