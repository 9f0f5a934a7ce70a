using System.Numerics;

namespace KestroGames.Content;

/// <summary>A stretch of sound that is built up layer by layer.</summary>
sealed class Tape(double seconds)
{
    public const int Rate = Synth.Rate;

    /// <summary>Effects and voices peak at -6 dB.</summary>
    const float Peak = 0.5f;

    public float[] Samples { get; } = new float[(int)(seconds * Rate)];

    /// <summary>A sine that glides from one frequency to another and dies away.</summary>
    /// <param name="decay">Seconds until a third is left; 0 holds it to the end.</param>
    public Tape Tone(double at, double length, double from, double to, double volume, double decay, double attack = 0.002)
    {
        int start = Index(at);
        int count = Count(start, length);
        var shape = new Envelope(length, attack, decay, volume);
        float phase = 0;
        float step = (float)(from / Rate);
        float glide = (float)Math.Pow(to / from, 1 / (length * Rate));
        for (int i = 0; i < count; i++)
        {
            Samples[start + i] += Sine(phase) * shape.Next();
            phase += step;
            if (phase >= 1) phase--;
            step *= glide;
        }
        return this;
    }

    /// <summary>Noise around a frequency that glides.</summary>
    /// <param name="width">0.05 whistles, 1 is broad.</param>
    public Tape Noise(Dice dice, double at, double length, double from, double to, double width, double volume, double decay = 0, double attack = 0.005)
    {
        int start = Index(at);
        int count = Count(start, length);
        var random = new Hiss(dice);
        var shape = new Envelope(length, attack, decay, volume);
        float low = 0;
        float band = 0;
        float tune = 0;
        float damping = (float)Math.Clamp(width * 1.6, 0.05, 1.6);
        for (int i = 0; i < count; i++)
        {
            if ((i & 31) == 0) tune = (float)(2 * Math.Sin(Math.PI * Math.Min(0.22, from * Math.Pow(to / from, i / (length * Rate)) / Rate)));
            low += tune * band;
            band += tune * (random.Next() - low - damping * band);
            Samples[start + i] += band * damping * shape.Next();
        }
        return this;
    }

    /// <summary>A plucked string.</summary>
    public Tape Pluck(Dice dice, double at, double length, double frequency, double volume, double softness = 0.5)
    {
        int start = Index(at);
        int count = Count(start, length);
        var random = new Hiss(dice);
        float[] line = new float[Math.Max(2, (int)(Rate / frequency))];
        float before = 0;
        for (int i = 0; i < line.Length; i++) line[i] = before = (float)(before * softness + random.Next() * (1 - softness));
        float keep = (float)Math.Pow(0.001, 1 / (frequency * Math.Max(0.3, length * 1.1)));
        for (int i = 0; i < count; i++)
        {
            int k = i % line.Length;
            int next = (k + 1) % line.Length;
            float value = line[k];
            line[k] = (line[k] + line[next]) * 0.5f * keep;
            Samples[start + i] += (float)(value * volume * Math.Min(1, (count - i) / (0.02 * Rate)));
        }
        return this;
    }

    public Tape Add(float[] other, double at, double volume = 1)
    {
        int start = Index(at);
        int count = Math.Min(other.Length, Samples.Length - start);
        float loud = (float)volume;
        var own = Samples.AsSpan(start, count);
        var added = other.AsSpan(0, count);
        int i = 0;
        for (int many = Vector<float>.Count; i <= count - many; i += many)
            (new Vector<float>(own[i..]) + new Vector<float>(added[i..]) * loud).CopyTo(own[i..]);
        for (; i < count; i++) own[i] += added[i] * loud;
        return this;
    }

    /// <summary>Rounds off the peaks, so that a blow sounds louder without being higher.</summary>
    /// <param name="drive">1 is gentle, 3 is rough.</param>
    public Tape Saturate(float drive)
    {
        float gain = drive / Highest();
        foreach (ref float sample in Samples.AsSpan()) sample = MathF.Tanh(sample * gain);
        return this;
    }

    /// <summary>Brings it to its loudness and takes care that it neither begins nor ends with a crack.</summary>
    public float[] Finish(float peak = Peak)
    {
        float most = Highest();
        int fade = Math.Min(Samples.Length / 4, Rate / 100);
        for (int i = 0; i < Samples.Length; i++)
        {
            float edge = Math.Min(1, Math.Min((i + 1) / (fade * 0.2f + 1), (Samples.Length - 1 - i) / (float)(fade + 1)));
            Samples[i] *= peak / most * edge;
        }
        return Samples;
    }

    float Highest()
    {
        float most = 1e-6f;
        foreach (float sample in Samples) most = Math.Max(most, Math.Abs(sample));
        return most;
    }

    int Index(double at) => Math.Clamp((int)(at * Rate), 0, Samples.Length);
    int Count(int start, double length) => Math.Clamp((int)(length * Rate), 0, Samples.Length - start);

    /// <summary>A sine of one turn, as exact as an ear needs it.</summary>
    public static float Sine(float turn)
    {
        float x = turn * 2 - 1;
        float y = 4 * x * (1 - MathF.Abs(x));
        return -(0.225f * (y * MathF.Abs(y) - y) + y);
    }

    /// <summary>Rises, dies away, and ends without a crack.</summary>
    struct Envelope
    {
        readonly float rise, fall, release;
        float attack, hold, left;

        public Envelope(double length, double attackSeconds, double decay, double volume)
        {
            double end = Math.Min(0.02, length * 0.2);
            rise = (float)(1 / Math.Max(1, attackSeconds * Rate));
            fall = decay > 0 ? (float)Math.Exp(-1 / (decay * Rate)) : 1;
            release = (float)(1 / (end * Rate));
            left = (float)(length / end);
            hold = (float)volume;
        }

        public float Next()
        {
            attack = MathF.Min(1, attack + rise);
            hold *= fall;
            left -= release;
            return attack * hold * MathF.Min(1, MathF.Max(0, left));
        }
    }
}
