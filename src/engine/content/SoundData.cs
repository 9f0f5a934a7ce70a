namespace KestroGames.Engine;

/// <summary>A sound's samples: 44.1 kHz, mono.</summary>
public sealed record SoundData(float[] Samples, int Rate = 44100)
{
    /// <summary>Seconds over which a peak is kept.</summary>
    internal const double Stretch = 0.01;

    float[]? peaks;
    float? peak;

    public double Seconds => Samples.Length / (double)Rate;

    /// <summary>The highest sample.</summary>
    internal float Peak => peak ??= PeakBetween(0, Seconds);

    /// <summary>The highest sample between two moments, of which either may lie outside.</summary>
    internal float PeakBetween(double from, double to)
    {
        peaks ??= FindPeaks();
        float highest = 0;
        int last = Math.Min((int)(to / Stretch), peaks.Length - 1);
        for (int i = Math.Max(0, (int)(from / Stretch)); i <= last; i++) highest = Math.Max(highest, peaks[i]);
        return highest;
    }

    float[] FindPeaks()
    {
        int stretch = (int)(Rate * Stretch);
        var found = new float[Samples.Length / stretch + 1];
        for (int i = 0; i < Samples.Length; i++) found[i / stretch] = Math.Max(found[i / stretch], Math.Abs(Samples[i]));
        return found;
    }
}
