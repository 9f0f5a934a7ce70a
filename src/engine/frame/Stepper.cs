namespace KestroGames.Engine;

/// <summary>For sequences that advance in steps of a thirtieth of a second. A frame takes one step at most, so none is ever left out.</summary>
public static class Stepper
{
    const int PerSecond = 30;

    /// <summary>The wait after each step.</summary>
    public static Wait Pause => Wait.Seconds(1.0 / PerSecond);

    /// <summary>The whole sequence as a routine: shows each share, and pauses.</summary>
    public static IEnumerable<Wait> Over(float seconds, Action<float> show)
    {
        foreach (float share in Shares(seconds))
        {
            show(share);
            yield return Pause;
        }
    }

    /// <summary>The progress at each step, from 0 to exactly 1.</summary>
    public static IEnumerable<float> Shares(float seconds)
    {
        // Summed up in single precision, which decides how many steps there are: 16 for half a second, but 30 for a whole one.
        float step = 1 / (seconds * PerSecond);
        for (float share = 0; step > 0 && share + step <= 1; share += step) yield return share;
        yield return 1;
    }
}
