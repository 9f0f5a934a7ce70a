/*
 * Fills a label, a value and a bonus; a value given as a number starts a routine that rewrites it
 * frame by frame for 0.6 seconds.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>One thing that a fight brought or cost. Its number counts up.</summary>
public sealed class FightFact : Component
{
    const float CountingTime = 0.6f;

    [Bound] KestroText valueText = null!;
    [Bound] LocaText labelText = null!;
    [Bound] KestroText bonusText = null!;

    public void Show(long amount, Func<long, string> write, string label, string bonus = "")
    {
        labelText.TextID = label;
        bonusText.Text = bonus;
        valueText.Text = write(amount);
        Run(Count(amount, write));
    }

    /// <summary>A sentence, without any number.</summary>
    public void Show(string text, string label = "")
    {
        labelText.TextID = label;
        bonusText.Text = "";
        valueText.Text = text;
    }

    IEnumerable<Wait> Count(long amount, Func<long, string> write)
    {
        for (float t = 0; t < CountingTime; t += Time.Delta)
        {
            // The double keeps large amounts more exact than a float would, and the cast drops the
            // fraction: 1000 gives 500 after 0.3 seconds.
            valueText.Text = write((long)(amount * (double)t / CountingTime));
            yield return Wait.Frame;
        }
        // The loop stops short of the full time, so the exact amount is written here.
        valueText.Text = write(amount);
    }
}
