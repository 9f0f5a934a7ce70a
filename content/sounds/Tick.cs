namespace KestroGames.Content;

/// <summary>Two milliseconds of noise and a short high tone: clicks, steps of a wheel. Many at once are applause.</summary>
sealed record Tick(double Hertz = 1800, int Count = 1, double Spread = 0) : Synth
{
    public override Loudness Loudness { get; init; } = Loudness.Soft;

    public override float[] Play(Dice dice)
    {
        var tape = new Tape(0.08 + Spread);
        for (int i = 0; i < Count; i++)
        {
            double at = Count == 1 ? 0 : dice.Next() * Spread;
            double hertz = Hertz * (Count == 1 ? 1 : dice.Between(0.5, 1.4));
            double volume = Count == 1 ? 1 : dice.Between(0.2, 1) * Math.Sin(Math.PI * Math.Min(1, at / Spread * 0.9 + 0.1));
            tape.Noise(dice, at, 0.004, 3200, 3000, 0.8, volume * 0.7, 0.002, 0.0003)
                .Tone(at, 0.07, hertz, hertz * 0.92, volume, 0.014, 0.0005);
        }
        return tape.Finish();
    }
}
