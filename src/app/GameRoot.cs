namespace KestroGames.Varnquist.App;

/// <summary>Drives the game while its scene stands. What needs no scene is set once, in <see cref="Wiring"/>.</summary>
public sealed class GameRoot : Component
{
    const float DragInches = 5f / 160;
    const int ShortestDrag = 5;

    /// <summary>Off: the model's clock stands.</summary>
    public static bool DoUpdates { get; set; } = true;

    static bool IsDeveloperSetup =>
#if DEBUG
        true;
#else
        AppParameters.HasParam("log") || Preferences.GetInt("debugmenu") == 1;
#endif

    protected override void OnWake()
    {
        ScreenManager.Mode = Scenes.Current switch
        {
            Scenes.Portrait => ScreenManagerMode.Portrait,
            Scenes.Console => ScreenManagerMode.Console,
            _ => ScreenManagerMode.Landscape,
        };
        Log.On = IsDeveloperSetup;
        Main.FrameRate = 25;
        VQRichTextHelper.Scale = ScreenManager.IsPortrait ? 2 : 1;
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
        PollingSystem.Init(() => ConsoleController.Instance?.IsShown == true);
        RequestAuthorization.Initialize();
        ScreenManager.Instance!.Brightness = model.Settings.Brightness;
        GlobalEventBinder.BindGlobalEvents();
        new StartSequence().Begin();
    }

    protected override void OnUpdate()
    {
        if (DoUpdates) GameModelManager.CurrentGameModel.Update();
        PollingSystem.UpdatePolling();
        SoundPlayer.Update();
        AttributionManager.Update();
        NavigationDataConfigurator.UpdateTimers();
    }

    protected override void OnFocus(bool focused) => PollingSystem.OnApplicationFocus(focused);

    protected override void OnPause(bool paused) => RewardedVideoManager.OnPauseChanged(paused);

    protected override void OnLowMemory()
    {
        Log.Warning("!!! Low memory detected! Trying to clean up...");
        AssetBundleManager.UnloadAllBundles();
    }

    protected override void OnDestroyed() => PanelManager.Instance?.UnregisterPanelManager();

    public static void Forget() => DoUpdates = true;
}
