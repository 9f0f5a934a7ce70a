namespace KestroGames.Content;

/// <summary>A critical hit: the swing, the blow and the ring of it, thirty milliseconds apart.</summary>
sealed record Crush(double Weight = 1, double Hertz = 420) : Synth
{
    public override Loudness Loudness { get; init; } = Loudness.Heavy;

    public override float[] Play(Dice dice) => new Tape(0.62)
        .Add(new Swing(Weight * 0.7).Play(dice), 0, 0.5)
        .Add(new Thud(Weight * 1.4, 0.7).Play(dice), 0.1, 1.2)
        .Add(new Clang(Hertz, 0.45, 0.8).Play(dice), 0.13, 0.6)
        .Saturate(1.8f)
        .Finish();
}
