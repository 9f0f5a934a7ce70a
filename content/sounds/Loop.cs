using System.Numerics;

namespace KestroGames.Content;

/// <summary>
/// Twenty-four seconds of a place, whose end runs into its beginning. Each word is a layer: wind, surf, river, rain, fire, crowd, mugs, birds,
/// crickets, drips, frogs, anvil, ticks, snoring, bells, bubbles, hum, chains, hooves, heart, band. A number behind it, "wind:0.5", is its share.
/// </summary>
sealed record Loop(params string[] Layers) : Synth
{
    const double Seconds = 24, Blend = 2;

    /// <summary>Lies far in the background, where the player turns it down to a tenth.</summary>
    public override double PlayedAt { get; init; } = 0.1;

    /// <summary>How high it reaches as it is played.</summary>
    public double Presence { get; init; } = 0.33;

    public override float[] Play(Dice dice)
    {
        var tape = new Tape(Seconds + Blend);
        foreach (string layer in Layers)
        {
            int colon = layer.IndexOf(':');
            double share = colon < 0 ? 1 : double.Parse(layer[(colon + 1)..], System.Globalization.CultureInfo.InvariantCulture);
            new Ambience(tape, dice, share).Add(colon < 0 ? layer : layer[..colon]);
        }
        return Level(Close(tape.Samples));
    }

    public override float[] Perform(Dice dice)
    {
        float[] samples = Play(dice);
        float gain = (float)(Presence / PlayedAt);
        foreach (ref float sample in samples.AsSpan()) sample *= gain;
        return samples;
    }

    public bool Equals(Loop? other) => other != null && Layers.SequenceEqual(other.Layers);
    public override int GetHashCode() => Layers.Length;

    /// <summary>What lies beyond the end fades into the beginning.</summary>
    static float[] Close(float[] samples)
    {
        int length = (int)(Seconds * Rate);
        int blend = samples.Length - length;
        float[] closed = samples[..length];
        for (int i = 0; i < blend; i++)
        {
            double part = (i + 0.5) / blend;
            closed[i] = (float)(samples[i] * Math.Sqrt(part) + samples[length + i] * Math.Sqrt(1 - part));
        }
        return closed;
    }

    /// <summary>Full, with the rare loud events rounded off: -17 dB on average.</summary>
    static float[] Level(float[] samples)
    {
        const float Average = 0.2f;
        double sum = 1e-9;
        foreach (float sample in samples) sum += sample * sample;
        float gain = (float)(Average / Math.Sqrt(sum / samples.Length));
        int i = 0;
        for (int many = Vector<float>.Count; i <= samples.Length - many; i += many)
        {
            var values = new Vector<float>(samples, i) * gain;
            (values / (Vector<float>.One + Vector.Abs(values))).CopyTo(samples, i);
        }
        for (; i < samples.Length; i++) samples[i] = samples[i] * gain / (1 + Math.Abs(samples[i] * gain));
        return samples;
    }
}
