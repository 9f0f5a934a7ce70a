/*
 * Turns each space-separated word of Steps into one beat of Tempo seconds; Play plucks its notes
 * together, each with its lower octave, at the pitch that Hertz works out.
 */
namespace KestroGames.Content;

/// <summary>Plucked strings and a bell on top.</summary>
/// <param name="Steps">Steps of the scale, one note each; "-" rests. Notes that stand together ("135") are a chord.</param>
sealed record Jingle(string Steps, double Tempo = 0.14, double Root = 261.6, bool Minor = false, bool Bell = true) : Synth
{
    static readonly int[] major = [0, 2, 4, 5, 7, 9, 11], minor = [0, 2, 3, 5, 7, 8, 10];

    public override Loudness Loudness { get; init; } = Loudness.Clear;

    public override float[] Play(Dice dice)
    {
        string[] beats = Steps.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        // The extra 1.3 s lets the last 1.25 s pluck ring out, even when it starts 0.006 s late.
        var tape = new Tape(beats.Length * Tempo + 1.3);
        for (int i = 0; i < beats.Length; i++)
            foreach (char step in beats[i])
                if (step != '-')
                {
                    double hertz = Hertz(step - '1');
                    double at = i * Tempo + dice.Between(0, 0.006);
                    tape.Pluck(dice, at, 1.25, hertz, 0.8).Pluck(dice, at, 1.1, hertz / 2, 0.35, 0.8);
                    if (Bell) tape.Tone(at, 0.9, hertz * 4, hertz * 4, 0.06, 0.16, 0.002);
                }
        return tape.Finish();
    }

    double Hertz(int step)
    {
        int[] scale = Minor ? minor : major;
        // Floor, unlike integer division, keeps the scale index from 0 to 6 below the root too:
        // '0' is step -1, octave -1, index 6; '8' is step 7, octave 1, index 0.
        int octave = (int)Math.Floor(step / 7.0);
        return Root * Math.Pow(2, octave + scale[step - 7 * octave] / 12.0);
    }
}
