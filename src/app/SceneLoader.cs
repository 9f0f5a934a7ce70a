/*
 * Carries the program from its start to the game's scene. Starting checks the cache and asks for
 * the bundle manifest; each update then waits for that manifest, begins the scene load once, and
 * after its callback starts the services and the fade. While the manifest is missing and loading
 * fails or drags, a pulsing notice shows and a retry loop runs beside the updates. DataTroubles
 * reads IsShown to hold its dialog back until the splash is destroyed.
 */
namespace KestroGames.Varnquist.App;

/// <summary>The splash: fetches the list of all content, opens the game's scene below itself and fades away.</summary>
public sealed class SceneLoader : Component
{
    const string ContentFolder = "/res/vqgame3/assets/";

    [Bound] CanvasGroup background = null!;
    [Bound] Image logo = null!;
    [Bound] RectTransform progressFill = null!;
    [Bound] LocaText connectionProblems = null!;

    /// <summary>
    /// The first stays set, so the scene load begins only once. The second is raised by the load's
    /// callback and lowered by the update that sees it, so services and fade also start once.
    /// </summary>
    bool isLoadingScene, loadingComplete;

    /// <summary>The splash still covers the first screen.</summary>
    public static bool IsShown { get; private set; }

    protected override void OnWake()
    {
        IsShown = true;
        VQAnalytics.NewDesignEvent(AnalyticsConstants.appstart_version, AppInfo.GetFullVersionAsLong, TrackingFrequencyType.GameSessionIgnoreRestart);
        connectionProblems.Object.Active = false;
        if (SeasonHelper.IsWinter) logo.Picture = "panel/gamelogowintersprite";
        SetProgress(0);
    }

    protected override void OnStart()
    {
        // The splash has to outlive the scene load that it starts itself; FadeOut destroys it in
        // the end.
        Object.KeepAcrossLoads = true;
        // Clearing comes before Initialize, so that the cache is not emptied under a running load.
        CheckCache();
        AssetBundleManager.SetSourceAssetBundleURL($"https://{BuildSettings.ContentHost}{ContentFolder}{AppInfo.VersionFolder}");
        AssetBundleManager.Initialize();
    }

    protected override void OnUpdate()
    {
        ShowConnectionProblems();
        if (!AssetBundleManager.IsManifestLoaded) return;
        if (!isLoadingScene) LoadGameScene();
        if (!loadingComplete) return;
        loadingComplete = false;
        StartServices();
        Run(FadeOut());
    }

    /// <summary>The support first: messages from outside may be meant for it.</summary>
    static void StartServices()
    {
        SupportDeskManager.SetupSDK();
        ConsentManager.Initialize(LocaProvider.CurrentLanguage ?? "en");
        PushAnalyticsManager.Initialize();
    }

    protected override void OnFocus(bool focused)
    {
        // Coming back to the program tries again at once instead of sitting out a pause of up to
        // 30 seconds.
        if (focused && connectionProblems.Object.Active) AssetBundleManager.Initialize();
    }

    void LoadGameScene()
    {
        isLoadingScene = true;
        VQAnalytics.NewDesignEvent(AnalyticsConstants.appstart_startgamesceneload, (float)Time.Real, TrackingFrequencyType.GameSessionIgnoreRestart);
        Scenes.Load(UsesLandscape ? Scenes.Landscape : Scenes.Portrait, SetProgress, () => loadingComplete = true);
    }

    /// <summary>Desktops always; phones and tablets as they were set.</summary>
    public static bool UsesLandscape => !DeviceInfo.IsMobile || Preferences.GetInt("forceLandscape", DeviceInfo.IsTablet ? 1 : 0) == 1;

    /// <summary>Once shown, the notice stays until there is a list of content.</summary>
    void ShowConnectionProblems()
    {
        var notice = connectionProblems.Object;
        // The check for an active notice also keeps a second retry loop from starting in later
        // frames.
        if (!notice.Active && !AssetBundleManager.IsManifestLoaded && (AssetBundleManager.HasErrors || AssetBundleManager.HasSlowLoads))
        {
            // A language has to be loaded before Localize can look up the notice's text.
            RequestLanguageCommand.LoadAnyLanguage();
            connectionProblems.Localize();
            notice.Active = true;
            Run(RetryUntilManifestLoaded());
        }
        if (AssetBundleManager.IsManifestLoaded) notice.Active = false;
        // Green swings between 0 and 1 while red stays full, so the text pulses from red to yellow
        // about once a second.
        if (notice.Active) connectionProblems.Color = new(1, MathF.Abs(MathF.Sin(3 * Time.RealWave)), 0);
    }

    /// <summary>Keeps trying calmly, with growing pauses.</summary>
    static IEnumerable<Wait> RetryUntilManifestLoaded()
    {
        // The pauses run 2, 4, 8, 16, 30 and then stay at 30.
        for (double pause = 2; !AssetBundleManager.IsManifestLoaded; pause = Math.Min(30, pause * 2))
        {
            yield return Wait.RealSeconds(pause);
            // Asked again because the manifest may have arrived during the pause, for instance
            // through the retry on focus.
            if (!AssetBundleManager.IsManifestLoaded) AssetBundleManager.Initialize();
        }
    }

    void SetProgress(float part) => progressFill.AnchorMax = progressFill.AnchorMax with { X = Math.Clamp(part, 0, 1) };

    IEnumerable<Wait> FadeOut()
    {
        // Last among its siblings, the splash stays above them while it fades; with pointer
        // blocking off, the player can already use what lies below.
        Rect.SetAsLast();
        background.BlocksPointer = false;
        while (background.Alpha > 0)
        {
            // From full opacity the fade takes about one second, whatever the frame rate.
            background.Alpha -= Time.SmoothDelta;
            yield return Wait.Frame;
        }
        Object.Destroy();
    }

    protected override void OnDestroyed() => IsShown = false;

    /// <summary>Phones keep only what belongs to the installed version.</summary>
    static void CheckCache()
    {
        const string version = "currentAppVersion", date = "currentAppBuildDate";
        string oldVersion = Preferences.GetText(version);
        string oldDate = Preferences.GetText(date);
        // Either difference is enough, so a new build of the same version clears the cache too.
        // Storing both values afterwards keeps the next start from clearing again.
        if (DeviceInfo.IsMobile && (oldVersion != AppInfo.BaseVersion || oldDate != AppInfo.BuildDate))
        {
            Log.Info($"Upgrade from v[{oldVersion} - {oldDate}] to v[{AppInfo.BaseVersion} - {AppInfo.BuildDate}] detected, clearing cache...");
            ClearCache();
            Preferences.SetText(version, AppInfo.BaseVersion);
            Preferences.SetText(date, AppInfo.BuildDate);
            Preferences.Save();
        }
        else if (AppParameters.HasParam("clearcache"))
        {
            Log.Info("Clear cache via param");
            ClearCache();
        }
    }

    static void ClearCache()
    {
        if (BundleCache.Clear()) Log.Info("Cache cleared!");
        else Log.Warning("Failed to clear cache!");
    }
}
