namespace KestroGames.Varnquist.Stage;

/// <summary>A screen brought into one of its example states, and what went wrong on the way. The preview saves its picture; a test reads its faults.</summary>
public sealed class ShownState : IDisposable
{
    readonly FaultWatch watch = new();
    readonly PlayedClient? client;

    /// <param name="state">Empty for the template as its file describes it.</param>
    public ShownState(string screen, string state, bool portrait, (int Width, int Height)? size = null, string language = "en")
    {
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
    public IEnumerable<string> Faults => watch.Faults;

    public void Dispose()
    {
        watch.Dispose();
        ((IDisposable?)client ?? Host).Dispose();
    }
}
