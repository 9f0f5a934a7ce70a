namespace KestroGames.Varnquist.Network.Requests;

/// <summary>Asks the server for news, the more rarely the longer nobody has touched the device.</summary>
public static class PollingSystem
{
    const double ShortestPause = 1;

    static double lastPoll;
    static Vector2 lastMousePosition;
    static Func<bool> isConsoleVisible = () => false;
    static bool autoPoll = true;

    /// <summary>A purchase waits for the server's confirmation.</summary>
    public static bool WaitingForPaymentResponse { get; set; }

    /// <summary>When the player last moved the pointer, held a key or came back, in seconds since the start.</summary>
    public static double LastUserInteraction { get; set; }

    public static void Init(Func<bool> consoleVisible)
    {
        isConsoleVisible = consoleVisible;
        LastUserInteraction = Time.Real;
        if (AppParameters.HasParam("nopoll")) autoPoll = false;
    }

    /// <summary>Called every frame.</summary>
    public static void UpdatePolling()
    {
        double now = Time.Real;
        if (Pointer.Position != lastMousePosition || Input.AnyHeld)
        {
            lastMousePosition = Pointer.Position;
            LastUserInteraction = now;
        }
        if (autoPoll && now - lastPoll > Interval(now - LastUserInteraction)) Poll(false);
    }

    static double Interval(double idle)
    {
        bool isMobile = Device.IsPhone || Device.IsTablet;
        return idle >= 300 ? 300
            : idle >= 120 ? 60
            : isConsoleVisible() ? isMobile ? 5 : 1.5
            : WaitingForPaymentResponse ? 2
            : idle < 30 ? isMobile ? 15 : 5
            : isMobile ? 30 : 10;
    }

    /// <param name="force">Whether to ask even right after the last time.</param>
    public static void Poll(bool force)
    {
        double now = Time.Real;
        // A server that works on several questions at once could answer it with what a command is just changing.
        if (!force && (now - lastPoll <= ShortestPause || ARequest.IsAnswerDue)) return;
        if (GameModelManager.CurrentGameModel.Server is not { IsConnected: true, SessionID.Length: > 0 }) return;
        lastPoll = now;
        if (!ARequest.IsRequestInProgress("Poll")) new PollRequest().Execute();
    }

    /// <summary>
    /// To be asked before a command that names only a place or the number of a choice. After a lost answer it asks for news, and the player has to
    /// look and decide again.
    /// </summary>
    public static bool IsUpToDate()
    {
        if (ARequest.IsNewsMissing) Poll(force: true);
        return !ARequest.IsNewsMissing;
    }

    public static void OnApplicationFocus(bool hasFocus)
    {
        if (!hasFocus) return;
        if (GameModelManager.CurrentGameModel.Server.IsConnected) Poll(false);
        LastUserInteraction = Time.Real;
    }

    public static void Forget()
    {
        lastPoll = 0;
        LastUserInteraction = 0;
        lastMousePosition = default;
        autoPoll = true;
        WaitingForPaymentResponse = false;
        isConsoleVisible = () => false;
    }
}
