namespace KestroGames.Engine;

/// <summary>A sound's samples: 44.1 kHz, mono.</summary>
public sealed record SoundData(float[] Samples, int Rate = 44100)
{
    public double Seconds => Samples.Length / (double)Rate;

    /// <summary>The highest sample. Found by whoever makes the sound, which for a long one is not the thread of the frames.</summary>
    internal float Peak { get; } = Highest(Samples);

    static float Highest(float[] samples)
    {
        float highest = 0;
        foreach (float sample in samples) highest = Math.Max(highest, Math.Abs(sample));
        return highest;
    }
}
