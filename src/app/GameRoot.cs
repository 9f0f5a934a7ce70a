namespace KestroGames.Varnquist.App;

/// <summary>Drives the game while its scene stands. What needs no scene is set once, in <see cref="Wiring"/>.</summary>
public sealed class GameRoot : Component
{
    const float DragInches = 5f / 160;
    const int ShortestDrag = 5;

    [Bound] ConsoleView consoleView = null!;
    [Bound] ChatPanel chatPanel = null!;

    /// <summary>The one behind the chat.</summary>
    public static ConsoleController? Console { get; private set; }

    /// <summary>Off: the model's clock stands.</summary>
    public static bool DoUpdates { get; set; } = true;

    protected override void OnWake()
    {
        ScreenManager.Mode = Scenes.Current switch
        {
            Scenes.Portrait => ScreenManagerMode.Portrait,
            Scenes.Console => ScreenManagerMode.Console,
            _ => ScreenManagerMode.Landscape,
        };
        Log.On = StartOptions.IsDeveloperSetup;
        Main.FrameRate = 25;
        VQRichTextHelper.Scale = ScreenManager.IsPortrait ? 2 : 1;
        ConnectChat();
        Pointer.DragThreshold = Math.Max(ShortestDrag, (int)(Device.DotsPerInch * DragInches));
        VQAnalytics.NewDesignEvent(AnalyticsConstants.appstart_finishgamesceneload, (float)Time.Real, TrackingFrequencyType.GameSessionIgnoreRestart);
    }

    protected override void OnStart()
    {
        var model = GameModelManager.CurrentGameModel;
        PlayerPrefHandling.Init();
        if (PanelManager.Instance is { } panels)
        {
            panels.GameModel = model;
            panels.SetUpPanels();
        }
        PollingSystem.Init(() => consoleView.IsVisible == true);
        RequestAuthorization.Initialize();
        ScreenManager.Instance!.Brightness = model.Settings.Brightness;
        GlobalEventBinder.BindGlobalEvents();
        NotificationManager.Start();
        new StartSequence().Begin();
    }

    protected override void OnDestroyed() => NotificationManager.Stop();

    /// <summary>Before the panels are set up: the menu follows the chat too.</summary>
    void ConnectChat()
    {
        Console = new();
        consoleView.Console = Console;
        Console.OnInputChangedEvent += chatPanel.OnInputChanged;
        Console.OnSubmitEvent += chatPanel.OnSubmit;
        chatPanel.Console = Console;
        chatPanel.View = consoleView;
#if DEBUG
        Log.Written -= ShowLog;
        if (OperatingSystem.IsWindows()) Log.Written += ShowLog;
#endif
    }

#if DEBUG
    /// <summary>Programs with a window have no console of their own there. Any thread may write.</summary>
    static void ShowLog(LogLevel level, string text) => Main.Post(() => Console?.AppendLogLine(RichText.Escape(text)));
#endif

    protected override void OnUpdate()
    {
        if (DoUpdates) GameModelManager.CurrentGameModel.Update();
        ARequest.TakeAnswers();
        PollingSystem.UpdatePolling();
        SoundPlayer.Update();
        AttributionManager.Update();
        NavigationDataConfigurator.UpdateTimers();
        if (DeviceInfo.IsStandalone) AppTitle.UpdateTitle();
    }

    protected override void OnFocus(bool focused)
    {
        PollingSystem.OnApplicationFocus(focused);
        if (focused) NotificationManager.RequestSettings();
    }

    protected override void OnPause(bool paused) => RewardedVideoManager.OnPauseChanged(paused);

    protected override void OnLowMemory()
    {
        Log.Warning("!!! Low memory detected! Trying to clean up...");
        AssetBundleManager.UnloadAllBundles();
    }

    public static void Forget() => (DoUpdates, Console) = (true, null);
}
