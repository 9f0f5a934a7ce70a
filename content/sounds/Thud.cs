namespace KestroGames.Content;

/// <summary>Something heavy lands: a falling tone, the knock of its body, and dull noise. The knock is what small speakers play.</summary>
/// <param name="Weight">1 is a boot; 0.5 a glove, 2 a rock.</param>
/// <param name="Grit">How much it crunches.</param>
sealed record Thud(double Weight = 1, double Grit = 0.4) : Synth
{
    public override float[] Play(Dice dice)
    {
        double length = 0.16 + 0.12 * Weight;
        double low = 70 / Math.Sqrt(Weight);
        double knock = 560 / Math.Pow(Weight, 0.25) * dice.Between(0.94, 1.06);
        return new Tape(length)
            .Tone(0, length, low * 2.7, low, 0.62, length * 0.3)
            .Tone(0, length, knock, knock * 0.6, 0.8, length * 0.22)
            .Tone(0, length, knock * 1.58, knock, 0.45, length * 0.14)
            .Noise(dice, 0, length * 0.6, 1500 / Math.Sqrt(Weight), 450, 0.9, Grit * 2.4, length * 0.16, 0.001)
            .Noise(dice, 0, 0.012, 2600, 1800, 0.9, Grit * 0.8, 0.004, 0.0005)
            .Saturate(1.6f)
            .Finish();
    }
}
