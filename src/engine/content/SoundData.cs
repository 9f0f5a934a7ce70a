namespace KestroGames.Engine;

/// <summary>A sound's samples: 44.1 kHz, mono.</summary>
public sealed record SoundData(float[] Samples, int Rate = 44100)
{
    public double Seconds => Samples.Length / (double)Rate;
}
