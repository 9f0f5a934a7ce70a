/*
 * Starts the game in two stages: it compares the program's version with the config, then asks
 * servers for theirs, then opens the first screen. A missing required version ends the run in a
 * dialog, while a recommended one can be waved away and leads back into DoExecute. The server is
 * asked twice, since the first answer is used to pick the domain for the second, and only the
 * second leads to Enter. Failures go round through OnServerVersionError until an answer comes. An
 * instance can be used for one start, and the static lastInvocation also holds back other
 * instances.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Checks the versions of program and server, then opens the first screen.</summary>
public sealed class StartGameCommand : AGameAction
{
    /// <summary>
    /// In seconds of Time.Real, counted from the last accepted start.
    /// </summary>
    const double ShortestPause = 5;

    /// <summary>
    /// Shared by the instances; 0 means that no start is remembered, so the next one is not held
    /// back.
    /// </summary>
    static double lastInvocation;

    /// <summary>
    /// These only ever go from false to true: the start has been asked for, the recommended update
    /// was waved away, the first server answer has been used.
    /// </summary>
    bool hasBeenExecuted, versionChecked, regionChecked;
    /// <summary>
    /// Seconds before the next retry; 0 makes that retry follow at once.
    /// </summary>
    double pause;

    /// <summary>A restart begins anew, however soon after the last start.</summary>
    public static void AllowAnotherStart() => lastInvocation = 0;

    protected override void DoExecute()
    {
        var config = GameModel.Config;
        if (!config.CheckVersion(config.required_app_version))
        {
            // Without the required version there is no way on, so the menu is closed off before
            // the dialog shows.
            PanelManager.Instance?.NavigationPanel?.AllowNavigation(false);
            new OpenClientUpdateDialog("update_required_title", "update_required_text", isUpdateRequired: true).Execute();
        }
        else if (!versionChecked && !config.CheckVersion(config.recommended_app_version))
            new OpenClientUpdateDialog("update_recommended_titel", "update_recommended_text", isUpdateRequired: false, IgnoreNewVersion).Execute();
        else AskServerVersion();
    }

    void IgnoreNewVersion()
    {
        // Must be set before DoExecute runs again, or the same dialog would come back. The
        // required version is checked once more on that way.
        versionChecked = true;
        DoExecute();
    }

    void AskServerVersion()
    {
        if (hasBeenExecuted)
        {
            Log.Error("StartGameCommand: Multiple invocation attempts per instance!");
            return;
        }
        // Set before the check of the time, so an instance turned away there is spent as well.
        hasBeenExecuted = true;
        // After a start at 12, one at 15 is refused (3 < 5) and one at 17 goes through (5 is not
        // less than 5).
        if (lastInvocation > 0 && Time.Real - lastInvocation < ShortestPause)
        {
            Log.Error("StartGameCommand: Multiple invocation attempts within 5 secs!");
            return;
        }
        // Refused attempts do not get here, so they do not lengthen the wait.
        lastInvocation = Time.Real;
        Report(AnalyticsConstants.appstart_startserverversionload);
        SendRequest();
    }

    void SendRequest() => new GetServerVersionRequest
    {
        ResponseAction = OnGotServerVersion,
        OnNetworkErrorResponseAction = OnServerVersionError,
    }.Execute();

    /// <summary>
    /// Runs for both answers; regionChecked tells which one it is. A response without success is
    /// retried just like a network error.
    /// </summary>
    void OnGotServerVersion(Response response)
    {
        if (!response.Success)
        {
            OnServerVersionError();
            VQAnalytics.NewErrorEvent(AnalyticsConstants.error_failed_to_load_server_version, response.ErrorMessage);
        }
        else if (!regionChecked)
        {
            // The answer told the region: its newest world is asked next.
            regionChecked = true;
            GameModel.Server.SetCurrentServerDomain(GameModel.Config.GetNewestServer(GameModel.Server.Region));
            SendRequest();
        }
        else Enter();
    }

    /// <summary>Another world may be there, or the same again. The first try follows at once, the others after growing pauses.</summary>
    void OnServerVersionError()
    {
        // With no domain to be had, the current one is kept and asked again.
        if (GameModel.Config.GetRandomEUServer() is { Length: > 0 } domain) GameModel.Server.SetCurrentServerDomain(domain);
        if (pause == 0) SendRequest();
        else Tween.Delayed(pause, SendRequest).InRealTime();
        // Doubles within 1 to 30, so the waits run 0, 1, 2, 4, 8, 16, 30, 30. A successful first
        // answer does not set it back.
        pause = Math.Clamp(pause * 2, 1, 30);
    }

    void Enter()
    {
        var server = GameModel.Server;
        server.CryptoKey = [];
        server.SessionID = server.CryptoIDString = "";
        Report(AnalyticsConstants.appstart_finishserverversionload);
        Report(AnalyticsConstants.appstart_openscreen);
        if (!SsoManager.CurrentVQAccount.IsLoggedIn) PlayerPrefHandling.VQAccount.Init([]);
        RenewStreamingToken();
        // The order decides: before launch the overlay wins even over stored players, and
        // registration is left for those who have none.
        if (server.IsPreLaunch) new OpenServerStartOverlayScreen().Execute();
        else if (PlayerPrefHandling.HasStoredPlayers()) OpenPlayerSelectOrLogin();
        else new OpenRegisterSelectClassAction { SetNameTo = "" }.Execute();
    }

    /// <summary>Only the character selection makes use of it, if it is there by then.</summary>
    void RenewStreamingToken()
    {
        var settings = GameModel.Settings;
        // A token dated 1000 is still kept at second 1000 and renewed from 1001 on.
        if (settings.StreamingAccessToken != "" && settings.StreamingAccessTokenDate >= UnixTimestamp.UtcSeconds) return;
        new PlayerTwitchAuthtokenRequest
        {
            ResponseAction = response =>
            {
                if (response.Success)
                    ScreenManager.Instance?.GetScreen<VQAccountCharacterSelectionScreen>(ScreenType.PlayerSelect, searchInSubscreens: true)?.SetupTwitch();
            },
        }.Execute();
    }

    static void OpenPlayerSelectOrLogin()
    {
        var account = SsoManager.CurrentVQAccount;
        // Automatic login needs a logged-in account, a character chosen for it and stored data for
        // that character; if one is lacking, the selection opens.
        if (account is { IsLoggedIn: true, Characters.AutoLoginCharacter: { } character }
            && PlayerPrefHandling.VQAccount.TryGetData(character.id, out var player))
            new AutoLoginAction(player).Execute();
        else new OpenPlayerSelectAction(userTriggered: true).Execute();
    }

    static void Report(string step) => VQAnalytics.NewDesignEvent(step, (float)Time.Real, TrackingFrequencyType.GameSessionIgnoreRestart);

    public static void Forget() => lastInvocation = 0;
}
