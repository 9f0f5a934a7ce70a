using KestroGames.Core.AssetBundles;

namespace KestroGames.Varnquist.App;

/// <summary>The splash: fetches the list of all content, opens the game's scene below itself and fades away.</summary>
public sealed class SceneLoader : Component
{
    const string ContentFolder = "/res/vqgame3/assets/";

    [Bound] CanvasGroup background = null!;
    [Bound] Image logo = null!;
    [Bound] RectTransform progressFill = null!;
    [Bound] LocaText connectionProblems = null!;

    bool isLoadingScene, loadingComplete;

    protected override void OnWake()
    {
        VQAnalytics.NewDesignEvent(AnalyticsConstants.appstart_version, AppInfo.GetFullVersionAsLong, TrackingFrequencyType.GameSessionIgnoreRestart);
        connectionProblems.Object.Active = false;
        if (SeasonHelper.IsWinter) logo.Picture = "panel/gamelogowintersprite";
        SetProgress(0);
    }

    protected override void OnStart()
    {
        Object.KeepAcrossLoads = true;
        if (AppParameters.HasParam("clearcache") || IsNewVersion()) BundleCache.Clear();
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
        if (focused && connectionProblems.Object.Active) AssetBundleManager.Initialize();
    }

    void LoadGameScene()
    {
        isLoadingScene = true;
        VQAnalytics.NewDesignEvent(AnalyticsConstants.appstart_startgamesceneload, (float)Time.Real, TrackingFrequencyType.GameSessionIgnoreRestart);
        Scenes.Load(UsesLandscape ? Scenes.Landscape : Scenes.Portrait, SetProgress, () => loadingComplete = true);
    }

    /// <summary>Desktops always; phones and tablets as they were set.</summary>
    static bool UsesLandscape => !DeviceInfo.IsMobile || Preferences.GetInt("forceLandscape", DeviceInfo.IsTablet ? 1 : 0) == 1;

    void ShowConnectionProblems()
    {
        bool troubled = !AssetBundleManager.IsManifestLoaded && (AssetBundleManager.HasErrors || AssetBundleManager.HasSlowLoads);
        if (troubled && !connectionProblems.Object.Active) RetryUntilManifestLoaded();
        connectionProblems.Object.Active = troubled;
        if (troubled) connectionProblems.Color = new(1, MathF.Abs(MathF.Sin(3 * (float)Time.Real)), 0);
    }

    /// <summary>Keeps trying calmly, with growing pauses.</summary>
    void RetryUntilManifestLoaded()
    {
        Run(Retry());

        static IEnumerable<Wait> Retry()
        {
            for (double pause = 2; !AssetBundleManager.IsManifestLoaded; pause = Math.Min(30, pause * 2))
            {
                yield return Wait.RealSeconds(pause);
                if (!AssetBundleManager.IsManifestLoaded) AssetBundleManager.Initialize();
            }
        }
    }

    void SetProgress(float part) => progressFill.AnchorMax = progressFill.AnchorMax with { X = Math.Clamp(part, 0, 1) };

    IEnumerable<Wait> FadeOut()
    {
        Rect.SetAsLast();
        while (background.Alpha > 0)
        {
            background.Alpha -= Time.SmoothDelta;
            yield return Wait.Frame;
        }
        Object.Destroy();
    }

    /// <summary>After an update the kept bundles may be out of date.</summary>
    static bool IsNewVersion()
    {
        const string version = "currentAppVersion", date = "currentAppBuildDate";
        if (Preferences.GetText(version) == AppInfo.BaseVersion && Preferences.GetText(date) == AppInfo.BuildDate) return false;
        Preferences.SetText(version, AppInfo.BaseVersion);
        Preferences.SetText(date, AppInfo.BuildDate);
        Preferences.Save();
        return true;
    }
}
