namespace KestroGames.Content;

/// <summary>Several sounds that tell one event, each beginning at its second.</summary>
sealed record Medley(params (double At, Synth Sound)[] Parts) : Synth
{
    /// <param name="gap">Seconds from one to the next.</param>
    public static Medley Repeat(Synth sound, int count, double gap) => new([.. Enumerable.Range(0, count).Select(turn => (turn * gap, sound))]);

    public override float[] Play(Dice dice)
    {
        var played = Parts.Select(part => (part.At, Samples: part.Sound.Play(dice))).ToList();
        var tape = new Tape(played.Max(part => part.At + part.Samples.Length / (double)Rate));
        foreach (var (at, samples) in played) tape.Add(samples, at);
        return tape.Finish();
    }
}
