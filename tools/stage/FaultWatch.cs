namespace KestroGames.Varnquist.Stage;

/// <summary>Collects from the log the exceptions, and the pictures and sounds that were asked for in vain.</summary>
public sealed class FaultWatch : IDisposable
{
    /// <summary>How the log's errors begin when something that was asked for is not there.</summary>
    static readonly string[] lacks = ["no picture ", "no sound ", "no material "];

    readonly ConcurrentQueue<string> logged = [];

    public FaultWatch()
    {
        Log.Caught += logged.Enqueue;
        Log.Written += NoteLack;
    }

    /// <summary>Those of the log and of the templates so far, and those of the texts that are shown now.</summary>
    public IEnumerable<string> Faults => logged.Concat(Templates.Errors).Concat(TextReview.Faults()).Distinct();

    public void Dispose()
    {
        Log.Caught -= logged.Enqueue;
        Log.Written -= NoteLack;
    }

    void NoteLack(LogLevel level, string text)
    {
        if (level == LogLevel.Error && lacks.Any(text.StartsWith)) logged.Enqueue(text);
    }
}
