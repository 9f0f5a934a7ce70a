namespace KestroGames.Content;

/// <summary>Metal or glass: partials that do not fit together, each with its own end.</summary>
sealed record Clang(double Hertz = 620, double Seconds = 0.7, double Hardness = 0.5) : Synth
{
    static readonly (double Ratio, double Volume, double Hold)[] partials = [(1, 1, 1), (2.76, 0.62, 0.6), (5.4, 0.38, 0.36), (8.93, 0.2, 0.2)];

    /// <summary>After so many decays nobody hears anything.</summary>
    const double Silence = 7;

    public override float[] Play(Dice dice)
    {
        var tape = new Tape(Seconds);
        foreach (var (ratio, volume, hold) in partials)
        {
            double hertz = Hertz * ratio * dice.Between(0.985, 1.015);
            double decay = Seconds * 0.28 * hold;
            if (hertz < 15000) tape.Tone(0, Math.Min(Seconds, Silence * decay), hertz, hertz * 0.998, volume * (ratio > 1 ? 0.5 + Hardness : 1), decay, 0.001);
        }
        return tape.Noise(dice, 0, 0.02, 5200, 3600, 0.8, Hardness, 0.005, 0.0005).Finish();
    }
}
