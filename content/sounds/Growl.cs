namespace KestroGames.Content;

/// <summary>Beasts: a long throat, and much air.</summary>
sealed record Growl(double Pitch = 62, int Syllables = 1, double Seconds = 0.7) : Synth
{
    public override float[] Play(Dice dice)
    {
        var tape = new Tape(Seconds);
        for (int i = 0; i < Syllables; i++)
        {
            double at = Seconds * i / Syllables, length = Seconds / Syllables;
            double pitch = Pitch * dice.Between(0.9, 1.1);
            // Two voices a little apart make it rough.
            foreach (double off in (ReadOnlySpan<double>)[1, 1.06, 0.51])
                for (int partial = 1; partial <= 7; partial++)
                    tape.Tone(at, length, pitch * off * partial * 1.12, pitch * off * partial * 0.8, 1.0 / partial, length * 0.7, length * 0.25);
            tape.Noise(dice, at, length, 560, 240, 0.5, 1.5, length * 0.6, length * 0.2);
        }
        return tape.Finish();
    }
}
