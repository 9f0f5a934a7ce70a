namespace KestroGames.Content;

/// <summary>Air that is cut: noise that rises and falls away.</summary>
/// <param name="Weight">A heavy blade is lower and slower.</param>
sealed record Swing(double Weight = 1) : Synth
{
    public override float[] Play(Dice dice)
    {
        double length = 0.2 + 0.07 * Weight;
        double top = 2600 / Math.Sqrt(Weight);
        return new Tape(length)
            .Noise(dice, 0, length * 0.6, 380 / Weight, top, 0.35, 1, 0, length * 0.45)
            .Noise(dice, length * 0.45, length * 0.55, top, top * 0.3, 0.35, 0.9, length * 0.16, 0.01)
            .Finish();
    }
}
