namespace KestroGames.Engine;

/// <summary>The clocks of the frame loop. For dates see <see cref="Clock"/>.</summary>
public static class Time
{
    const float LongestStep = 0.1f;
    const double WaveSeconds = 60 * 20 * Math.PI;
    static readonly Queue<float> recent = new();
    static bool isHeld;

    /// <summary>Seconds between two fixed ticks.</summary>
    public const float FixedStep = 0.02f;

    /// <summary>Duration of the last frame, scaled and capped so that a loading hitch makes nothing jump.</summary>
    public static float Delta { get; private set; }

    /// <summary>Mean of <see cref="Delta"/> over eight frames.</summary>
    public static float SmoothDelta { get; private set; }

    /// <summary>Game time in seconds, times <see cref="Scale"/>.</summary>
    public static double Now { get; private set; }

    /// <summary>Seconds since the start; ignores scale and pause.</summary>
    public static double Real { get; private set; }

    /// <summary>
    /// Game time for whatever pulses and swings. As a float it stays fine however long the program runs, since it begins anew every hour or so:
    /// at a moment at which every sine whose speed has at most one decimal begins anew as well.
    /// </summary>
    public static float Wave => (float)(Now % WaveSeconds);

    /// <summary>The same of the time that ignores scale and pause.</summary>
    public static float RealWave => (float)(Real % WaveSeconds);

    public static float Scale { get; set; } = 1;

    /// <summary>Number of the running frame.</summary>
    public static int Frame { get; private set; }

    /// <summary>No game time passes in the next frame, since nobody could see this one.</summary>
    internal static void HoldNextFrame() => isHeld = true;

    internal static void Advance(double seconds)
    {
        Frame++;
        Real += seconds;
        if (isHeld)
        {
            Delta = 0;
            SmoothDelta = 0;
            isHeld = false;
            return;
        }
        Delta = (float)Math.Min(seconds, LongestStep) * Scale;
        Now += Delta;
        recent.Enqueue(Delta);
        if (recent.Count > 8) recent.Dequeue();
        SmoothDelta = recent.Sum() / recent.Count;
    }

    public static void Forget()
    {
        recent.Clear();
        Delta = SmoothDelta = 0;
        Now = Real = 0;
        Scale = 1;
        isHeld = false;
        Frame = 0;
    }
}
