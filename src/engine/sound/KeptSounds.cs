namespace KestroGames.Engine;

/// <summary>The clips that hold samples. Those that were not heard for longest make room when there are too many.</summary>
static class KeptSounds
{
    /// <summary>Bytes: some two minutes of sound.</summary>
    const long Budget = 24 << 20;

    static readonly Lock gate = new();

    /// <summary>Each with its bytes, the one heard last at the end.</summary>
    static readonly OrderedDictionary<AudioClip, long> clips = [];
    static long bytes;

    /// <summary>Any thread may call it.</summary>
    public static void Add(AudioClip clip, SoundData made)
    {
        long size = (long)made.Samples.Length * sizeof(float);
        lock (gate)
            if (clips.TryAdd(clip, size)) bytes += size;
    }

    public static void Hear(AudioClip clip)
    {
        lock (gate)
            if (clips.Remove(clip, out long size)) clips.Add(clip, size);
    }

    public static void Trim(List<Voice> sounding)
    {
        lock (gate)
        {
            if (bytes <= Budget) return;
            foreach (var (clip, size) in clips.Where(kept => !sounding.Exists(voice => voice.Clip == kept.Key)).ToArray())
            {
                if (bytes <= Budget * 3 / 4) break;
                clip.DropSamples();
                clips.Remove(clip);
                bytes -= size;
            }
        }
    }

    public static void Forget()
    {
        lock (gate)
        {
            clips.Clear();
            bytes = 0;
        }
    }
}
