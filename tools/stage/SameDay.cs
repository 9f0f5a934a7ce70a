namespace KestroGames.Varnquist.Stage;

/// <summary>Every played client lives through the same day with the same luck, so that no test or picture depends on when it is run.</summary>
public static class SameDay
{
    /// <summary>A Wednesday morning in May: daylight, no snow, and no weekend's event.</summary>
    static readonly DateTime morning = new(2026, 5, 13, 9, 0, 0, DateTimeKind.Utc);

    /// <summary>From now on only frames and waits move the clock. One that a test has stopped at a moment of its own stays there.</summary>
    public static void Begin()
    {
        if (!Clock.IsStopped) Clock.StopAt(morning);
        Rand.Seed(1);
    }

    public static void BeginAgain()
    {
        Clock.Forget();
        Begin();
    }
}
