namespace KestroGames.Content;

/// <summary>Somebody speaks, in no language: a buzz at the speaker's pitch through two formants, syllable by syllable.</summary>
/// <param name="Pitch">Hertz. A giant has 75, a child 260.</param>
/// <param name="Throat">Longer throats have lower formants.</param>
/// <param name="Mood">Above 0 the voice rises at the end, below it falls.</param>
sealed record Murmur(double Pitch = 120, int Syllables = 4, double Throat = 1, double Mood = 0, double Breath = 0.12) : Synth
{
    /// <summary>The two formants of a, e, i, o and u.</summary>
    static readonly (double First, double Second)[] vowels = [(730, 1200), (530, 1840), (300, 2250), (570, 850), (330, 880)];

    public override Loudness Loudness { get; init; } = Loudness.Clear;

    public override float[] Play(Dice dice)
    {
        double[] lengths = Enumerable.Range(0, Syllables).Select(_ => dice.Between(0.11, 0.17)).ToArray();
        var tape = new Tape(lengths.Sum() + 0.06 * Syllables + 0.1);
        double at = 0.01;
        for (int i = 0; i < Syllables; i++)
        {
            double part = Syllables == 1 ? 1 : i / (Syllables - 1.0);
            double pitch = Pitch * (1.08 - 0.1 * part + Mood * 0.25 * part) * dice.Between(0.94, 1.06);
            Speak(tape, dice, at, lengths[i], pitch, vowels[dice.Below(vowels.Length)]);
            // A consonant of breath, and now and then a comma.
            if (dice.Chance(0.5)) tape.Noise(dice, Math.Max(0, at - 0.02), 0.03, 3800 / Throat, 2600 / Throat, 0.6, Breath, 0.012);
            at += lengths[i] + (dice.Chance(0.15) ? 0.12 : 0.015);
        }
        return tape.Finish();
    }

    void Speak(Tape tape, Dice dice, double at, double length, double pitch, (double First, double Second) vowel)
    {
        int start = (int)(at * Synth.Rate);
        int count = Math.Min((int)(length * Synth.Rate), tape.Samples.Length - start);
        var first = new Resonance(vowel.First / Throat, 90);
        var second = new Resonance(vowel.Second / Throat, 130);
        var breath = new Hiss(dice);
        double phase = 0, step = 0;
        // A deep voice closes its throat as quickly as a high one; else it would be all bass.
        float tilt = 0, open = (float)Math.Min(0.4, pitch * 0.0028);
        for (int i = 0; i < count; i++)
        {
            double part = i / (double)count;
            // The pitch trembles and bends slowly enough to be looked after now and then.
            if ((i & 63) == 0) step = pitch * (1 + 0.012 * Math.Sin(Math.Tau * 5.5 * i / Synth.Rate) + 0.05 * Math.Sin(Math.PI * part)) / Synth.Rate;
            phase += step;
            if (phase >= 1) phase--;
            // An opened and closed throat, softened.
            float pulse = phase < open ? Tape.Sine((float)phase / (2 * open)) : 0;
            float buzz = pulse - tilt + breath.Next() * (float)Breath * 0.3f;
            tilt += (pulse - tilt) * 0.25f;
            double edge = Math.Min(1, Math.Min(part / 0.18, (1 - part) / 0.3));
            tape.Samples[start + i] += (float)((first.Next(buzz) + 0.55f * second.Next(buzz)) * edge);
        }
    }
}
