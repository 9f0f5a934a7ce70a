namespace KestroGames.Varnquist.Stage;

/// <summary>A screen brought into one of its example states, and what went wrong on the way. The preview saves its picture; a test reads its faults.</summary>
public sealed class ShownState : IDisposable
{
    /// <summary>How the log's errors begin when something that was asked for is not there.</summary>
    static readonly string[] lacks = ["no picture ", "no sound ", "no material "];

    readonly ConcurrentQueue<string> logged = [];
    readonly PlayedClient? client;

    /// <param name="state">Empty for the template as its file describes it.</param>
    public ShownState(string screen, string state, bool portrait, (int Width, int Height)? size = null, string language = "en")
    {
        Log.Caught += logged.Enqueue;
        Log.Written += NoteLack;
        if (States.IsPlayed(screen, state))
        {
            Preferences.SetText("language", language);
            client = new PlayedClient(portrait, size: size);
            Host = client.Host;
            States.Show(screen, state, client);
        }
        else
        {
            BarePage.Prepare(screen, portrait, language);
            Host = StageContent.CreateHost(size ?? StageContent.UsualSize(portrait));
            if (BarePage.Open(screen) is { } page && state != "") States.Show(screen, state, page);
        }
        Host.Run(seconds: client is { IsMoment: true } ? 0 : 1);
    }

    public OffscreenHost Host { get; }

    /// <summary>Exceptions, faults of templates, missing pictures, sounds and texts, and texts that do not fit.</summary>
    public IEnumerable<string> Faults => logged.Concat(Templates.Errors).Concat(TextReview.Faults()).Distinct();

    public void Dispose()
    {
        Log.Caught -= logged.Enqueue;
        Log.Written -= NoteLack;
        ((IDisposable?)client ?? Host).Dispose();
    }

    void NoteLack(LogLevel level, string text)
    {
        if (level == LogLevel.Error && lacks.Any(text.StartsWith)) logged.Enqueue(text);
    }
}
