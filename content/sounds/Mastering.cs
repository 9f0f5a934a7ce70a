namespace KestroGames.Content;

/// <summary>Brings finished sounds to their loudness. Of two with the same peak, one can be four times as loud as the other.</summary>
static class Mastering
{
    /// <summary>The highest that a sound may reach. Blows all do, and leave room for another: a weapon and its rune hit together.</summary>
    const float Full = 0.98f, FullBlow = 0.85f;

    /// <summary>Up to this part of it everything stays as it is; above, it is rounded off.</summary>
    const float Knee = 0.9f;

    /// <summary>Samples over which an ear judges, and hertz below which it and small speakers are weak.</summary>
    const int Moment = Synth.Rate / 10, Bass = 250;

    /// <param name="playedAt">The volume at which the game always plays it; it is made louder by as much.</param>
    public static float[] Level(float[] samples, Loudness loudness, double playedAt)
    {
        double gain = Math.Pow(10, (int)loudness / 20.0) / Loudest(samples);
        float full = Full, scale = (float)(1 / playedAt);
        if (loudness == Loudness.Strong)
        {
            full = FullBlow;
            gain = Math.Max(gain, FullBlow / samples.Max(Math.Abs));
        }
        float knee = full * Knee;
        float above = full - knee;
        foreach (ref float sample in samples.AsSpan())
        {
            float value = (float)(sample * gain);
            float size = Math.Abs(value);
            if (size > knee) value = Math.Sign(value) * (knee + above * MathF.Tanh((size - knee) / above));
            sample = value * scale;
        }
        return samples;
    }

    static double Loudest(float[] samples)
    {
        double tune = 2 * Math.Sin(Math.PI * Bass / Synth.Rate);
        double low = 0;
        double band = 0;
        double sum = 0;
        double most = 1e-9;
        double[] powers = new double[samples.Length];
        for (int i = 0; i < samples.Length; i++)
        {
            low += tune * band;
            double high = samples[i] - low - Math.Sqrt(2) * band;
            band += tune * high;
            sum += powers[i] = high * high;
            if (i >= Moment) sum -= powers[i - Moment];
            most = Math.Max(most, sum);
        }
        return Math.Sqrt(most / Moment);
    }
}
