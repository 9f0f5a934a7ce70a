namespace KestroGames.Content;

/// <summary>Wood or paper under strain: single pulses through two resonances.</summary>
/// <param name="Hertz">Pulses a second; doors below 60, paper above 200.</param>
sealed record Creak(double Hertz = 38, double Seconds = 0.9, double Body = 480, bool Slams = false) : Synth
{
    public override float[] Play(Dice dice)
    {
        var tape = new Tape(Seconds + (Slams ? 0.3 : 0));
        for (double at = 0; at < Seconds;)
        {
            double part = at / Seconds;
            double volume = Math.Sin(Math.PI * Math.Clamp(part, 0.08, 0.96)) * dice.Between(0.5, 1);
            tape.Tone(at, 0.03, Body * (1 + 0.35 * part), Body, volume, 0.006, 0.0005)
                .Tone(at, 0.02, Body * 3.1, Body * 2.9, volume * 0.5, 0.003, 0.0005);
            at += 1 / (Hertz * (0.7 + 0.8 * part) * dice.Between(0.8, 1.25));
        }
        if (Slams) tape.Add(new Thud(1.6, 0.5).Play(dice), Seconds, 1.6);
        return tape.Finish();
    }
}
