namespace KestroGames.Engine;

/// <summary>What a routine waits for before its next step.</summary>
public readonly struct Wait
{
    internal enum Kind { Frame, Seconds, RealSeconds, FrameEnd, Until }

    internal readonly Kind Reason;
    internal readonly double Span;
    internal readonly Func<bool>? Test;

    Wait(Kind kind, double span = 0, Func<bool>? test = null)
    {
        Reason = kind;
        Span = span;
        Test = test;
    }

    /// <summary>The next frame.</summary>
    public static Wait Frame => new(Kind.Frame);

    /// <summary>After the drawing of this frame.</summary>
    public static Wait FrameEnd => new(Kind.FrameEnd);

    /// <summary>Seconds of game time.</summary>
    public static Wait Seconds(double seconds) => new(Kind.Seconds, seconds);

    /// <summary>Seconds that ignore scale and pause.</summary>
    public static Wait RealSeconds(double seconds) => new(Kind.RealSeconds, seconds);

    public static Wait Until(Func<bool> test) => new(Kind.Until, 0, test);

    public static Wait For(Routine routine) => new(Kind.Until, 0, () => routine.Ended);

    public static Wait For(Tween tween) => new(Kind.Until, 0, () => !tween.IsActive);
}
