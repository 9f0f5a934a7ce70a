/*
 * Lays noise over the whole tape, then adds one upward-gliding tone per bubble, each starting in
 * its own slot.
 */
namespace KestroGames.Content;

/// <summary>Liquid: bubbles that rise over a soft rush.</summary>
sealed record Gulp(int Bubbles = 4, double Seconds = 0.7, double Rush = 0.25, double Hertz = 230) : Synth
{
    public override float[] Play(Dice dice)
    {
        var tape = new Tape(Seconds).Noise(dice, 0, Seconds, 700, 420, 0.6, Rush, 0, Seconds * 0.25);
        for (int i = 0; i < Bubbles; i++)
        {
            // Taking off 0.12 leaves room for the 0.1 s tone: by default the last bubble starts by
            // 0.51 s of 0.7.
            double at = (i + dice.Between(0, 0.5)) / Bubbles * (Seconds - 0.12);
            double hertz = Hertz * dice.Between(0.8, 1.5);
            tape.Tone(at, 0.1, hertz, hertz * 2.4, dice.Between(0.6, 1), 0.045, 0.008);
        }
        return tape.Finish();
    }
}
