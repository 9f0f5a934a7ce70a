namespace KestroGames.Content;

/// <summary>Beasts: a long throat, and much air.</summary>
sealed record Growl(double Pitch = 62, int Syllables = 1, double Seconds = 0.7) : Synth
{
    /// <summary>Hertz at which the throat rings, and above which nothing is heard of it.</summary>
    const double Throat = 520, Highest = 1000;

    public override float[] Play(Dice dice)
    {
        var tape = new Tape(Seconds);
        for (int i = 0; i < Syllables; i++)
        {
            double at = Seconds * i / Syllables, length = Seconds / Syllables;
            double pitch = Pitch * dice.Between(0.9, 1.1);
            // Two voices a little apart make it rough.
            foreach (double off in (ReadOnlySpan<double>)[1, 1.06, 0.51])
                for (double hertz = pitch * off; hertz < Highest; hertz += pitch * off)
                    tape.Tone(at, length, hertz * 1.12, hertz * 0.8, Strength(hertz, pitch * off), length * 0.7, length * 0.25);
            tape.Noise(dice, at, length, 760, 380, 0.5, 2.5, length * 0.6, length * 0.2);
        }
        return tape.Finish();
    }

    /// <summary>Overtones fall off, except near the throat's own note.</summary>
    static double Strength(double hertz, double pitch) => 0.5 * pitch / hertz + 0.5 / (1 + Math.Pow((hertz - Throat) / 170, 2));
}
