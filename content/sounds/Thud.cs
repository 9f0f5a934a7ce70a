namespace KestroGames.Content;

/// <summary>Something heavy lands: a falling tone below dull noise.</summary>
/// <param name="Weight">1 is a boot; 0.5 a glove, 2 a rock.</param>
/// <param name="Grit">How much it crunches.</param>
sealed record Thud(double Weight = 1, double Grit = 0.4) : Synth
{
    public override float[] Play(Dice dice)
    {
        double length = 0.16 + 0.12 * Weight, low = 70 / Math.Sqrt(Weight);
        return new Tape(length)
            .Tone(0, length, low * 2.7, low, 1, length * 0.3)
            .Noise(dice, 0, length * 0.6, 900 / Weight, 250, 0.9, Grit * 1.4, length * 0.12, 0.001)
            .Noise(dice, 0, 0.012, 2600, 1800, 0.9, Grit * 0.8, 0.004, 0.0005)
            .Finish();
    }
}
