namespace KestroGames.Content;

/// <summary>A whistle that glides from one note to another: a fall, a ghost, a gull.</summary>
/// <param name="Air">How much rushes along with it.</param>
sealed record Slide(double From, double To, double Seconds = 0.6, double Air = 0.5) : Synth
{
    public override float[] Play(Dice dice) => new Tape(Seconds)
        .Tone(0, Seconds, From, To, 0.5, Seconds * 0.8, Seconds * 0.15)
        .Tone(0, Seconds, From * 2.02, To * 2.02, 0.15, Seconds * 0.5, Seconds * 0.15)
        .Noise(dice, 0, Seconds, From * 1.5, To * 1.5, 0.3, Air, Seconds * 0.6, Seconds * 0.15)
        .Finish();
}
