namespace KestroGames.Varnquist.Stage;

/// <summary>Collects from the log the exceptions, and the pictures and sounds that were asked for in vain; and looks for texts and buttons in need.</summary>
public sealed class FaultWatch : IDisposable
{
    /// <summary>How the log's errors begin when something that was asked for is not there.</summary>
    static readonly string[] lacks = ["no picture ", "no sound ", "no material ", "bundle "];

    readonly ConcurrentQueue<string> logged = [];

    public FaultWatch()
    {
        Log.Caught += logged.Enqueue;
        Log.Written += NoteLack;
    }

    /// <summary>Those of the log and of the templates so far, and those of the texts and buttons that are shown now.</summary>
    public IEnumerable<string> Faults => logged.Concat(Templates.Errors).Concat(TextReview.Faults()).Concat(DeadButtons).Distinct();

    /// <summary>On a click nothing would happen.</summary>
    static IEnumerable<string> DeadButtons =>
        from screen in Main.Root.GetAllBelow<AScreen>()
        from button in screen.Object.GetAllBelow<KestroButton>()
        where button.Running && button.IsInteractable && button.GetType() == typeof(KestroButton) && !button.Click.HasListeners
            && !button.Object.Components.Any(beside => beside != button && beside is (IClick or IPress) and not (ToolTip or HighlightedImage))
        select $"nobody listens to {screen.Type} {button.Object.Path}";

    public void Dispose()
    {
        Log.Caught -= logged.Enqueue;
        Log.Written -= NoteLack;
    }

    void NoteLack(LogLevel level, string text)
    {
        if (level == LogLevel.Error && lacks.Any(text.HasPrefix)) logged.Enqueue(text);
    }
}
