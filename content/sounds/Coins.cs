/*
 * Layers Count short Clang sounds of random pitch and volume on one tape, each a random step after
 * the last.
 */
namespace KestroGames.Content;

/// <summary>A few small things that ring against each other.</summary>
sealed record Coins(int Count = 5, double Hertz = 2600, double Gap = 0.06) : Synth
{
    public override float[] Play(Dice dice)
    {
        // By default the last ring ends by 0.66 s, within the 0.71 s of tape.
        var tape = new Tape(Count * Gap * 1.3 + 0.32);
        double at = 0;
        for (int i = 0; i < Count; i++)
        {
            tape.Add(new Clang(Hertz * dice.Between(0.8, 1.3), 0.3, 0.3).Play(dice), at, dice.Between(0.5, 1));
            at += Gap * dice.Between(0.5, 1.5);
        }
        return tape.Finish();
    }
}
