/*
 * Leads from a configuration request to StartGameCommand through a chain of callbacks. Begin sends
 * the request, a text that parses leads to SignIn, its callbacks lead to SetServerDomain, and that
 * goes on to the language. A bad answer falls back on the cached configuration, and if that fails
 * too, the request is repeated after a pause. The later stages read GameModel.Config, so none of
 * them may run before TryParseConfig has returned true.
 */
using System.Text.Json;

namespace KestroGames.Varnquist.App;

/// <summary>From the standing scene to the first screen: configuration, account, world, language, start. Each stage starts the next.</summary>
sealed class StartSequence
{
    /// <summary>
    /// Seconds before the next request. TryAgain doubles it before waiting, so the waits are 2, 4,
    /// 8, 16 and from then on 30.
    /// </summary>
    double pause = 1;

    static GameModel GameModel => GameModelManager.CurrentGameModel;

    public void Begin()
    {
        VQAnalytics.NewDesignEvent(AnalyticsConstants.appstart_startconfigload, (float)Time.Real, TrackingFrequencyType.GameSessionIgnoreRestart);
        new RequestConfigCommand(OnConfigRequestCompleted).Execute();
    }

    void OnConfigRequestCompleted(WebAnswer answer)
    {
        // Stays as it is when the answer arrived but its text does not parse; a failed request
        // replaces it through the callback.
        string error = "not a configuration";
        if (RequestHelper.TryGetResponseFromAsyncOperation(answer, out string? text, why => error = why) && TryParseConfig(text))
        {
            // Saved only after parsing, so a broken answer can't replace the copy that the
            // fallback below loads.
            Config.SaveConfigFile(text);
            SignIn();
            return;
        }
        Log.Warning($"CONFIG: {error}");
        VQAnalytics.NewErrorEvent(AnalyticsConstants.error_failed_to_load_config, error);
        Preferences.Delete(RequestConfigCommand.Environment);
        if (TryParseConfig(Config.LoadCachedConfig())) SignIn();
        else TryAgain();
    }

    /// <summary>Without any configuration there is no world to go to: keep asking, with growing pauses.</summary>
    void TryAgain()
    {
        PanelManager.Instance?.FramePanel?.ShowConnectionError(true);
        pause = Math.Min(30, pause * 2);
        PanelManager.Instance?.Run(Later());

        IEnumerable<Wait> Later()
        {
            yield return Wait.RealSeconds(pause);
            new RequestConfigCommand(OnConfigRequestCompleted).Execute();
        }
    }

    /// <summary>
    /// True only when the text has become GameModel.Config. Empty text gives false without a log
    /// entry, a JsonException gives false with one, and other exceptions pass through.
    /// </summary>
    static bool TryParseConfig(string text)
    {
        if (text == "") return false;
        try
        {
            GameModel.Config = Config.Parse(text);
            // It says on which worlds characters are shown. The window's title may have asked for them already.
            PlayerPrefHandling.Local.ResetPlayersLoaded();
        }
        catch (JsonException e)
        {
            Log.Error($"CONFIG: {e.Message}");
            return false;
        }
        VQAnalytics.NewDesignEvent(AnalyticsConstants.appstart_finishconfigload, (float)Time.Real, TrackingFrequencyType.GameSessionIgnoreRestart);
        PanelManager.Instance?.FramePanel?.ShowConnectionError(false);
        return true;
    }

    /// <summary>Whatever becomes of the account, the start goes on.</summary>
    void SignIn()
    {
        new SsoInitAction().Execute();
        var account = SsoManager.CurrentVQAccount;
        // A stored refresh token is used first, and without a login there is nothing to ask. An
        // account already logged in has its status read, then its characters. A failed character
        // list still leads on with the account kept, while the other failures log it out first.
        if (account.AutoLogin())
            VQAccountRequest.Insist((yes, no) => VQAccountRequest.AuthorizeWithRefreshToken(account.Credentials.Refresh,
                account.Credentials.UsedMethod, yes, no), SetServerDomain, ForgetAccount);
        else if (!account.IsLoggedIn) SetServerDomain();
        else VQAccountRequest.Insist(VQAccountRequest.GetAccountStatus,
            () => VQAccountRequest.Insist(VQAccountRequest.CharacterList, SetServerDomain, SetServerDomain), ForgetAccount);
    }

    void ForgetAccount()
    {
        SsoManager.CurrentVQAccount.OnLogoutReceived();
        SetServerDomain();
    }

    void SetServerDomain()
    {
        GameModel.Server.SetCurrentServerDomain(GameModel.Config.GetNewestServer(GameModel.Server.Region));
        GameModel.Server.Changed();
        InitLanguage();
    }

    static void InitLanguage()
    {
        string language = ChooseLanguage();
        if (language == "")
        {
            Log.Warning("Running StartGameCommand without language!");
            VQAnalytics.NewWarningEvent(AnalyticsConstants.warning_start_game_without_language_data, "");
            new StartGameCommand().Execute();
        }
        else
            new RequestLanguageCommand(language, setAsCurrentLanguage: true, AppInfo.LanguageFolder)
            {
                // The game starts from this callback and not after Execute, so that the language
                // request is answered first.
                ResponseAction = () => new StartGameCommand().Execute(),
            }.Execute();
        FontLoader.LoadAllFonts();
    }

    /// <summary>
    /// The order of the tests decides. A mobile device without a stored language takes the
    /// system's, even in a beta; otherwise a beta is English whatever is stored. With "de" stored,
    /// a beta gives English and another build "de".
    /// </summary>
    static string ChooseLanguage()
    {
        string stored = Preferences.GetText("language");
        Log.Info($"Language in prefs is {(stored == "" ? "NOT SET" : $"'{stored}'")}");
        if (DeviceInfo.IsMobile && stored == "") return LanguageDetection.GetLanguageFromSystemLanguage(LocaProvider.English);
        if (BetaHelper.IsBeta) return LocaProvider.English;
        return stored != "" ? stored : GameModel.Config.language_code;
    }
}
