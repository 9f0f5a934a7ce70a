namespace KestroGames.Varnquist.Services;

/// <summary>The wall of offers that pay for trying out other programs.</summary>
public static class OfferWallManager
{
    const string PlacementName = "Offerwall";

    static bool userIDSet;

    /// <summary>None in a build without such a service.</summary>
    public static IOfferWallService? Service { get; set; }

    /// <summary>Stays set: a run connects once.</summary>
    public static bool IsInitializing { get; private set; }

    public static bool IsInitialized { get; private set; }

    /// <summary>The last problem, for the player.</summary>
    public static string ErrorMessage { get; private set; } = "";

    public static void Initialize()
    {
        if (IsInitialized || IsInitializing) return;
        if (Service == null)
        {
            Log.Info("offer wall: not available in this build");
            return;
        }
        IsInitializing = true;
        Service.Connected += OnConnected;
        Service.ConnectWarning += (code, message) =>
            Log.Warning(ErrorMessage = FormattableString.Invariant($"Connect Warning:<br>Code {code}<br>Message {message}"));
        Service.ConnectFailed += (code, message) => Fail(FormattableString.Invariant($"Connect Failed Code:<br>{code}<br>Message {message}"));
        Service.UserIdSet += OnUserIdSet;
        Service.UserIdFailed += OnUserIdFailed;
        Service.PlacementFailed += (placement, error) => Fail($"Placement Request Failure:<br>Name {placement}<br>Message {error}");
        Service.PlacementReceived += placement => Log.Info($"offer wall: {placement} received");
        Service.ContentReady += placement => Log.Info($"offer wall: {placement} ready");
        Service.ContentShown += Service.RequestContent;
        // A payout is only told while the shop is open, so it is asked for before the player can leave.
        Service.ContentDismissed += _ => PollingSystem.Poll(force: true);
        Service.Connect(BuildSettings.OfferWallKey);
    }

    public static void SetPrivacyPolicy(bool subjectToGDPR, bool hasConsent) => Service?.SetPrivacyPolicy(subjectToGDPR, hasConsent);

    /// <param name="assumeLoggedIn">The login has succeeded, though the model may not know yet.</param>
    public static void TrySetUserID(GameModel gameModel, bool assumeLoggedIn)
    {
        if (!IsInitialized) Log.Info("offer wall: not connected, no user yet");
        else if (!assumeLoggedIn && !gameModel.IsLoggedIntoCharacter()) Log.Info("offer wall: nobody is logged in, no user yet");
        else if (!userIDSet)
        {
            Log.Info($"offer wall: user {gameModel.PlayerIDString}");
            Service!.SetUserId(gameModel.PlayerIDString);
        }
    }

    public static void OnPlayerLogout()
    {
        Log.Info("offer wall: player logged out");
        userIDSet = false;
    }

    /// <summary>Says whether it is open now.</summary>
    public static bool ShowOfferwall()
    {
        Log.Info("offer wall: to be shown");
        if (!userIDSet || !IsInitialized || !Service!.IsContentReady(PlacementName)) return false;
        Service.ShowContent(PlacementName);
        return true;
    }

    static void OnConnected()
    {
        IsInitialized = true;
        Service!.RequestContent(PlacementName);
    }

    static void OnUserIdSet()
    {
        userIDSet = true;
        Log.Info("offer wall: user set");
    }

    static void OnUserIdFailed(int code, string message)
    {
        userIDSet = false;
        Fail(FormattableString.Invariant($"Set User ID Failed Code:<br>{code}<br>Message {message}"));
    }

    static void Fail(string problem) => Log.Error(ErrorMessage = problem);

    static void Forget()
    {
        Service = null;
        IsInitializing = IsInitialized = userIDSet = false;
        ErrorMessage = "";
    }
}
