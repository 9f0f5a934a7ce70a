namespace KestroGames.Varnquist.Services;

/// <summary>Brings players to the support, and tells it who they are. Without the service its pages open in the browser.</summary>
public static class SupportDeskManager
{
    const string NoToken = "0000000", English = "en";

    static readonly Dictionary<string, IssueField> issueFields = [];
    static bool pushRegistered;

    /// <summary>None in a build without such a service.</summary>
    public static ISupportDeskService? Service { get; set; }

    public static string UserName { get; private set; } = "";
    /// <summary>The player and his world.</summary>
    public static string UserId { get; private set; } = "";
    public static string PlayerId { get; private set; } = "";
    public static string WorldId { get; private set; } = "";
    public static string WorldName { get; private set; } = "";
    public static string UserAuthToken { get; private set; } = "";
    public static bool IsLoggedIn { get; private set; }

    static string Language => LocaProvider.CurrentLanguage ?? English;

    public static void SetupSDK() => Service?.Start();

    public static void SetUserInfo(string characterName, long playerId, int worldId, string worldName, string supportToken)
    {
        (UserName, WorldName, UserAuthToken) = (characterName, worldName, supportToken);
        PlayerId = playerId.ToString(CultureInfo.InvariantCulture);
        WorldId = worldId.ToString(CultureInfo.InvariantCulture);
        UserId = $"{PlayerId}/{WorldId}";
    }

    public static void LoginUser()
    {
        IsLoggedIn = true;
        Service?.Login(UserId, UserName, UserAuthToken);
    }

    public static void LogoutUser()
    {
        IsLoggedIn = false;
        issueFields.Clear();
        UserName = UserId = PlayerId = WorldId = WorldName = UserAuthToken = "";
        Service?.Logout();
    }

    public static void RegisterPush(string token)
    {
        if (pushRegistered) return;
        Service?.RegisterPush(token);
        pushRegistered = true;
    }

    public static void UnregisterPush()
    {
        Service?.RegisterPush(NoToken);
        pushRegistered = false;
    }

    public static void HandlePushNotification(IReadOnlyDictionary<string, string> message) => Service?.HandlePushNotification(message);

    /// <summary>Answers to a question, or all of them.</summary>
    public static void OpenManual(GameModel model, SupportFaqType topic)
    {
        if (Service == null)
        {
            JavaScriptCalls.OpenURL(model.Config.link_manual.Replace("%language%", GetManualLanguage(Language)));
            return;
        }
        SetTrackingInfo(model);
        Service.ShowFAQs(GetManualLanguage(Language), model.Config.Faqs.GetValueOrDefault(topic), issueFields);
    }

    public static void OpenSupport(GameModel model)
    {
        if (Service == null)
        {
            JavaScriptCalls.OpenURL(SupportAddress(model));
            return;
        }
        SetTrackingInfo(model);
        Service.ShowConversation(GetChatLanguage(Language), issueFields);
    }

    /// <summary>The support's page, which learns from its address who asks.</summary>
    public static string SupportAddress(GameModel model)
    {
        string domain = model.Server.CurrentServerDomain;
        return model.Config.link_support
            .Replace("%domain%", domain)
            .Replace("%playerid%", model.Players.Own.ID.ToString(CultureInfo.InvariantCulture))
            .Replace("%serverid%", Config.GetServerID(domain).ToString(CultureInfo.InvariantCulture))
            .Replace("%language%", Language);
    }

    public static string GetChatLanguage(string languageCode) => languageCode switch
    {
        "sk" => "cs",
        "pt-br" => "pt",
        "el" or "ko" or "zh" or "tr" or "ru" or "sv" or "da" or "nl" or "ro" or "ja" => English,
        _ => languageCode,
    };

    public static string GetManualLanguage(string languageCode) => languageCode switch
    {
        "pt-br" or "pt" or "es" or "it" => English,
        _ => GetChatLanguage(languageCode),
    };

    static void SetTrackingInfo(GameModel model)
    {
        var account = SsoManager.CurrentVQAccount;
        var character = ACharacterPlayerPrefHandling.CurrentCharacterData;
        issueFields.Clear();
        Add("player_id", "number", PlayerId);
        Add("character_name", "singleline", UserName);
        Add("server_name", "singleline", WorldName);
        Add("server_id", "number", WorldId);
        Add("language", "singleline", Language);
        Add("verified", "checkbox", Word(IsVerified(model, character)));
        Add("gameserver", "singleline", model.Server.CurrentGSNode);
        Add("device_id", "singleline", Device.Id);
        Add("vqa_logged_in", "checkbox", Word(account.IsLoggedIn));
        Add("vqa_log_in_method", "singleline", account.LoggedInWith.ToString());
        Add("vqa_validation_state", "singleline", account.MailStatus.ToString());
        Add("vqa_id", "singleline", account.UserID);
        Add("vqa_character_id", "singleline", character?.VQAccountCharacterID ?? "");
        Add("vqa_mail", "singleline", account.Mail);
        Add("vqa_last_error_code", "number", SsoManager.LastErrorCode.ToString(CultureInfo.InvariantCulture));

        static void Add(string name, string kind, string value) => issueFields[name] = new(kind, value);
        static string Word(bool value) => value ? "true" : "false";
    }

    /// <summary>Somebody answers for the character: a mail address, a sign-on service or an account.</summary>
    static bool IsVerified(GameModel model, PlayerData? character) => character is not { Unsaved: true }
        && (character is { SSO.Length: > 0 } or { ConnectedToVQAccount: true } || model.Server.EmailValid == EmailValidationState.Validated
            || model.Server.SSOValidated is ValidationState.Validated or ValidationState.ConnectedNoMail);

    static void Forget()
    {
        LogoutUser();
        Service = null;
        pushRegistered = false;
    }
}
