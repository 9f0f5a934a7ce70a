namespace KestroGames.Varnquist.Loca;

/// <summary>Loads a language from the program's package, makes it current, and then fetches corrections from the content server.
/// A language that cannot be read gives way to English.</summary>
public sealed class RequestLanguageCommand : AGameAction
{
    public const string LangPrefix = "vqgame_";
    public const string LangSuffix = ".bin";

    const string RequestName = "LanguageDownload";

    readonly string language;
    readonly string version;
    readonly bool setAsCurrentLanguage;
    readonly DateTime date = Clock.Utc;

    /// <param name="version">Folder of the corrections, with its "/".</param>
    public RequestLanguageCommand(string? language, bool setAsCurrentLanguage, string version)
    {
        if (string.IsNullOrEmpty(language)) Log.Warning("RequestLanguage called without language. Fallback to 'en'");
        this.language = LocaProvider.SupportedLanguages.Contains(language) ? language! : LocaProvider.English;
        this.setAsCurrentLanguage = setAsCurrentLanguage;
        this.version = version;
    }

    /// <summary>Corrections come from the public beta.</summary>
    public static bool HasBetaArgument { get; set; }

    /// <summary>Corrections come from this version's folder; empty for the program's own.</summary>
    public static string CDNVersionToLoad { get; set; } = "";

    /// <summary>Runs once the language is there, or could not be had.</summary>
    public Action? ResponseAction { get; set; }

    /// <summary>For what must be said before the start has come to the language.</summary>
    public static void LoadAnyLanguage()
    {
        if (!LocaProvider.IsLocaAvailable) LocaProvider.SetLanguage(Preferences.GetText("language", LocaProvider.English));
    }

    protected override void DoExecute()
    {
        VQAnalytics.NewDesignEvent(AnalyticsConstants.appstart_startlangload, (float)Time.Real);
        if (!LoadBaseFile())
        {
            LocaProvider.RequestFailed();
            if (language == LocaProvider.English) ResponseAction?.Invoke();
            else new RequestLanguageCommand(LocaProvider.English, setAsCurrentLanguage, version) { ResponseAction = ResponseAction }.Execute();
            return;
        }
        VQAnalytics.NewDesignEvent(AnalyticsConstants.appstart_finishlangload, (float)Time.Real, TrackingFrequencyType.GameSessionIgnoreRestart);
        if (setAsCurrentLanguage)
        {
            // At the program's second start it is the settings themselves that ask, while they are being made.
            if (GameModel.Settings is { } settings) settings.SetLanguage(language);
            else LocaProvider.SetLanguage(language);
            if (FontLoader.ScriptOf(language) is { } script) FontLoader.LoadCustomFont(script);
        }
        ResponseAction?.Invoke();
        CheckDeltaFile();
    }

    bool LoadBaseFile()
    {
        try
        {
            if (ContentSource.Current.Package("assets/lang/" + language) is not { Length: > 0 } bytes) throw new FileNotFoundException(language);
            LocaProvider.AddLocalization(Localization.FromBytes(language, bytes));
            return true;
        }
        catch (Exception e) when (e is IOException or InvalidDataException or FormatException)
        {
            Log.Error($"failed to load loca file: {e.Message}");
            VQAnalytics.NewErrorEvent(AnalyticsConstants.error_failed_to_load_lang, e.Message);
            return false;
        }
    }

    void CheckDeltaFile() => new CustomRequestBinary(RequestName, GetDeltaUrl(), OnDeltaFileLoaded,
        error => Log.Info("language delta file download error: " + error)).Send();

    public string GetUrl()
    {
        string? path = HasBetaArgument ? BetaHelper.BetaLanguagePath : BetaHelper.GetLanguagePath();
        if (path == "") path = GameModel.Config?.language_path;
        return (string.IsNullOrEmpty(path) ? BuildSettings.LanguagePath : path) + (CDNVersionToLoad == "" ? version : $"{CDNVersionToLoad}/");
    }

    string GetDeltaUrl()
    {
        string address = GetUrl() + "delta";
        if (!address.HasPrefix("https://") && !address.HasPrefix("http://")) address = "https://" + address;
        return string.Create(CultureInfo.InvariantCulture,
            $"{address.TrimEnd('/')}/{LangPrefix}{language}{LangSuffix}?date={date:yyyyMMdd}&v={AppInfo.BaseVersion}");
    }

    void OnDeltaFileLoaded(byte[] bytes)
    {
        try
        {
            LocaProvider.UpdateLocalization(language, bytes);
        }
        catch (Exception e) when (e is IOException or InvalidDataException or FormatException)
        {
            Log.Error($"language delta file is damaged: {e.Message}");
        }
    }

    static void Forget() => (HasBetaArgument, CDNVersionToLoad) = (false, "");
}
