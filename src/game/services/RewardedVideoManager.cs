/*
 * Starts the video service, tells it who is watching, and turns its events into changes of the
 * game. Initialize subscribes the handlers and starts the service; only after OnStarted does
 * TrySetUserID pass a player on. ShowVideo and OnAdOpened hide the game's canvas, and OnAdClosed
 * or OnAdShowFailed bring it back. In between, OnAdRewarded notes the placement in the current TV
 * model and asks the server for news, and OnAdClosed announces a payout if that placement was the
 * lucky coins.
 */
namespace KestroGames.Varnquist.Services;

/// <summary>Videos that pay for something. The server learns of a reward from the service itself, so that only the player's name must be right.</summary>
public static class RewardedVideoManager
{
    /// <summary>Preference: above 0, developers may open the service's own tests.</summary>
    public const string TestSuite = "rewardedVideoTestSuite";

    /// <summary>As they are called at the service.</summary>
    static readonly Dictionary<PlacementType, string> mapping = new()
    {
        [PlacementType.LuckyCoins] = "Flimmerkiste",
        [PlacementType.SkipAdventure] = "AdventureSkip",
        [PlacementType.SkipArena] = "ArenaSkip",
        [PlacementType.RerollWeaponShop] = "WeaponShop",
        [PlacementType.RerollMagicShop] = "MagicShop",
    };

    /// <summary>
    /// The user flag lasts from SetUserID to the logout. The lucky coins flag is cleared when a
    /// video opens and read when it closes. The test flag is read once in Initialize, so a later
    /// change of the preference does not reach it.
    /// </summary>
    static bool userIDSet, luckyCoinsADCompleted, isTestSuitEnabled;

    /// <summary>None in a build without such a service: there is never a video then.</summary>
    public static IRewardedVideoService? Service { get; set; }

    /// <summary>
    /// True between Initialize and OnStarted, and blocks a second call that would subscribe the
    /// handlers twice.
    /// </summary>
    public static bool IsInitializing { get; private set; }
    public static bool IsInitialized { get; private set; }

    /// <summary>
    /// Looked up at each use, so a replaced game model is followed.
    /// </summary>
    static TV TV => GameModelManager.CurrentGameModel.TV;

    public static void Initialize()
    {
        if (IsInitialized || IsInitializing) return;
        if (Service == null)
        {
            Log.Info("videos: not available in this build");
            return;
        }
        IsInitializing = true;
        // The handlers are in place before Start, so that an event raised during the start is not
        // missed.
        Service.Started += OnStarted;
        Service.ImpressionReady += OnImpression;
        Service.AdOpened += OnAdOpened;
        Service.AdClosed += OnAdClosed;
        Service.AdAvailable += () => Log.Info("video available");
        Service.AdUnavailable += () => Log.Info("no video available");
        Service.AdClicked += () => Log.Info("video clicked");
        Service.AdShowFailed += OnAdShowFailed;
        Service.AdRewarded += OnAdRewarded;
        isTestSuitEnabled = Preferences.GetInt(TestSuite) > 0;
        Service.Start(BuildSettings.VideoAppKey, isTestSuitEnabled ? new Dictionary<string, string> { ["is_test_suite"] = "enable" } : []);
    }

    /// <param name="assumeLoggedIn">The login has succeeded, though the model may not know yet.</param>
    public static void TrySetUserID(GameModel gameModel, bool assumeLoggedIn)
    {
        // The first failing condition decides what is logged. assumeLoggedIn skips only the login
        // check; the TV must still be switched on and permitted by the player.
        if (!IsInitialized) Log.Info("videos: not started, no user yet");
        else if (!assumeLoggedIn && !gameModel.IsLoggedIntoCharacter()) Log.Info("videos: nobody is logged in, no user yet");
        else if (gameModel is { Settings.TVOn: true, TV.HasUserPermission: true }) SetUserID(gameModel.PlayerIDString);
        else Log.Info($"videos: no user, switched on: {gameModel.Settings.TVOn}, permitted: {gameModel.TV.HasUserPermission}");
    }

    /// <summary>Once between two logouts.</summary>
    public static void SetUserID(string userId)
    {
        // A second name is ignored until OnPlayerLogout clears the flag, even if it differs from
        // the first.
        if (userIDSet || Service == null) return;
        userIDSet = true;
        Service.SetUserId(userId);
        Service.SetDynamicUserId(userId);
        Log.Info($"videos: user {userId}");
    }

    public static void OnPlayerLogout() => userIDSet = false;

    public static void OnPauseChanged(bool paused) => Service?.SetPaused(paused);

    /// <summary>
    /// False without a service, because the pattern does not match null.
    /// </summary>
    public static bool IsVideoAvailable() => Service is { IsVideoReady: true };

    /// <summary>Whoever has agreed is only offered a video that will be watched under the own name. The others are asked first.</summary>
    public static bool IsVideoAvailableForWatching() => IsVideoAvailable() && (!TV.CanShowVideo() || userIDSet);

    public static void ShowVideo(PlacementType placement)
    {
        // A placement missing from the mapping ends here, before the canvas is hidden.
        if (!mapping.TryGetValue(placement, out string? name))
        {
            Log.Warning($"no placement for {placement}");
            return;
        }
        Log.Info($"video for {placement}: {name}");
        // Without a service no closing event would come to make the canvas visible again, so this
        // must return before SetLayers.
        if (Service == null) return;
        Service.ShowVideo(name);
        SetLayers(0);
    }

    /// <summary>
    /// Searches the mapping backwards, which works because its names differ: "ArenaSkip" gives
    /// SkipArena, an unknown name gives Undefined.
    /// </summary>
    public static PlacementType GetPlacementType(string placementName)
    {
        foreach (var (type, name) in mapping)
            if (name == placementName) return type;
        Log.Info($"unknown placement {placementName}");
        return PlacementType.Undefined;
    }

    public static void ValidateIntegration() => Service?.ValidateIntegration();

    public static void LaunchTestSuit()
    {
        if (isTestSuitEnabled) Service?.LaunchTestSuite();
    }

    static void OnStarted()
    {
        IsInitializing = false;
        IsInitialized = true;
        Log.Info("videos: started");
        if (isTestSuitEnabled) ValidateIntegration();
    }

    static void OnImpression(AdImpression impression)
    {
        Log.Info($"video impression: {impression.Placement}");
        PushAnalyticsManager.SendAdImpressionData(impression);
    }

    static void OnAdOpened()
    {
        // Forgets the reward of an earlier video, so that one closed without a reward announces no
        // payout.
        luckyCoinsADCompleted = false;
        SetLayers(0);
    }

    static void OnAdRewarded(string placementName)
    {
        TV.RewardedPlacement = GetPlacementType(placementName);
        // "Flimmerkiste" sets the flag, "WeaponShop" clears it. The other placements are told to
        // the game only through RewardedPlacement and the poll.
        luckyCoinsADCompleted = TV.RewardedPlacement == PlacementType.LuckyCoins;
        PollingSystem.Poll(force: true);
    }

    static void OnAdClosed()
    {
        SetLayers(1);
        // Comes after the canvas is visible again, and needs the reward to have arrived before the
        // closing.
        if (luckyCoinsADCompleted) EventBus.Instance.OnAdPayoutEvent();
    }

    static void OnAdShowFailed(string error)
    {
        SetLayers(1);
        Log.Warning($"video not shown: {error}");
    }

    /// <summary>The game steps back while a video runs.</summary>
    static void SetLayers(float alpha) => ScreenManager.Instance?.SetCanvasGroupsAlpha(alpha);

    static void Forget()
    {
        Service = null;
        // With both start flags cleared, Initialize can run again for a new service.
        IsInitializing = IsInitialized = userIDSet = luckyCoinsADCompleted = isTestSuitEnabled = false;
    }
}
