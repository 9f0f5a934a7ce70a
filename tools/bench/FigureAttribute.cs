namespace KestroGames.Varnquist.Bench;

/// <summary>Marks a static method whose duration (or returned number) is a figure of the program. Found by reflection.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class FigureAttribute(string name, string unit) : Attribute
{
    public string Name { get; } = name;
    public string Unit { get; } = unit;

    /// <summary>What it must stay under on a quiet machine; 0 where nothing is promised.</summary>
    public double Limit { get; init; }

    /// <summary>How often the method runs for one measurement; the duration is divided by it.</summary>
    public int Repeat { get; init; } = 1;

    /// <summary>Milliseconds of running before the first measurement; more where much code has to be compiled.</summary>
    public int WarmUp { get; init; } = 900;

    /// <summary>Takes many seconds, so it is measured only when asked for, and in a program of its own.</summary>
    public bool IsSlow { get; init; }

    /// <summary>Slow, but taken from the same run as the others of its class.</summary>
    public bool SharesRun { get; init; }
}
