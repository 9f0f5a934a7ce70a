/*
 * Keeps the player's identity for the support and opens its FAQs or a conversation. SetUserInfo
 * must run before LoginUser, which hands the collected data to the service; LogoutUser empties
 * everything again. OpenManual and OpenSupport first rebuild the issue fields from the account,
 * the character and the game model, then show the service's pages or, without a service, open an
 * address in the browser. NotificationManager waits for IsSetup before it registers or unregisters
 * push messages here.
 */
namespace KestroGames.Varnquist.Services;

/// <summary>Brings players to the support, and tells it who they are. Without the service its pages open in the browser.</summary>
public static class SupportDeskManager
{
    public const string KeyUserId = "userId", KeyUserName = "userName", KeyUserAuthToken = "userAuthToken";
    /// <summary>
    /// From here on the keys name issue fields, filled by SetTrackingInfo; the three above belong
    /// to the login data.
    /// </summary>
    public const string KeyPlayerId = "player_id", KeyCharacterName = "character_name", KeyServerName = "server_name", KeyServerId = "server_id";
    public const string KeyLanguage = "language", KeyVerified = "verified", KeyGSNode = "gameserver", KeyDeviceID = "device_id";
    public const string KeyVQALoggedIn = "vqa_logged_in", KeyVQALogInMethod = "vqa_log_in_method", KeyVQAValidationState = "vqa_validation_state";
    public const string KeyVQAID = "vqa_id", KeyVQACharacterID = "vqa_character_id", KeyVQAMail = "vqa_mail", KeyVQALastErrorCode = "vqa_last_error_code";

    /// <summary>
    /// Passed as the token by UnregisterPush, which uses the same service call as a registration.
    /// </summary>
    const string NoToken = "0000000";
    const string Number = "number", SingleLine = "singleline", CheckBox = "checkbox";

    /// <summary>
    /// The service receives this dictionary itself at the login, not a copy made here.
    /// </summary>
    static readonly Dictionary<string, string> userData = [];
    static readonly Dictionary<string, IssueField> issueFields = [];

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
    public static bool IsSetup { get; private set; }

    /// <summary>Messages of the support reach this device.</summary>
    public static bool PushRegistered { get; private set; }

    static string PlattformId => BuildSettings.SupportPlatform;
    static string DomainName => BuildSettings.SupportDomain;
    /// <summary>
    /// Falls back to English while no language is chosen.
    /// </summary>
    static string Language => LocaProvider.CurrentLanguage ?? LocaProvider.English;

    /// <summary>Once a run: a restart finds it ready.</summary>
    public static void SetupSDK()
    {
        // IsSetup stays false without a service, which also keeps NotificationManager from
        // registering push messages.
        if (IsSetup || Service == null) return;
        Service.Start(PlattformId, DomainName, new Dictionary<string, string> { ["notificationIcon"] = "ic_push" });
        IsSetup = true;
    }

    public static void SetUserInfo(string characterName, long playerId, int worldId, string worldName, string supportToken)
    {
        UserName = characterName;
        WorldName = worldName;
        UserAuthToken = supportToken;
        // Both numbers are written independently of the device's culture, since they become part
        // of the identity. Player 4711 in world 12 gets the UserId "4711/12".
        PlayerId = playerId.ToString(CultureInfo.InvariantCulture);
        WorldId = worldId.ToString(CultureInfo.InvariantCulture);
        UserId = $"{PlayerId}/{WorldId}";
        userData[KeyUserId] = UserId;
        userData[KeyUserName] = UserName;
        userData[KeyUserAuthToken] = UserAuthToken;
    }

    public static void LoginUser()
    {
        // Set even without a service, so the flag tells about the game's login and not about an
        // answer of the service.
        IsLoggedIn = true;
        Service?.Login(userData);
    }

    public static void LogoutUser()
    {
        IsLoggedIn = false;
        // Both collections are emptied along with the properties, so that nothing of this player
        // is sent for the next one.
        userData.Clear();
        issueFields.Clear();
        UserName = UserId = PlayerId = WorldId = WorldName = UserAuthToken = "";
        Service?.Logout();
    }

    public static void RegisterPush(string token)
    {
        // NotificationManager calls this after each answer about permissions; the flag keeps it
        // from registering again. A different token is therefore passed on only after
        // UnregisterPush.
        if (PushRegistered) return;
        Service?.RegisterPush(token);
        PushRegistered = true;
    }

    public static void UnregisterPush()
    {
        // Not guarded by PushRegistered, so each call reaches the service.
        Service?.RegisterPush(NoToken);
        PushRegistered = false;
    }

    public static void HandlePushNotification(IReadOnlyDictionary<string, string> message) => Service?.HandlePushNotification(message);

    /// <summary>Answers to a question, or all of them.</summary>
    public static void OpenManual(GameModel model, SupportFaqType topic)
    {
        SetTrackingInfo(model);
        ShowFAQs(topic);
    }

    /// <param name="onQRCode">Gets a code and its address, if the player wants to go on at another device.</param>
    public static void OpenSupport(GameModel model, Action<Sprite, string>? onQRCode = null, Action? onQRCodeFailed = null)
    {
        // The issue fields must be filled before the conversation opens, because they are handed
        // over with it.
        SetTrackingInfo(model);
        // Bytes that cannot be decoded to a picture lead to onQRCodeFailed. Without a service the
        // browser opens instead and neither callback is called.
        ShowConversation((picture, address) =>
        {
            if (Sprite.Decode(picture) is { } code) onQRCode?.Invoke(code, address);
            else onQRCodeFailed?.Invoke();
        });
    }

    public static void ShowFAQs(SupportFaqType topic)
    {
        var config = GameModelManager.CurrentGameModel.Config;
        string language = GetManualLanguage(Language);
        // None passes null instead of a topic; a topic missing from Faqs passes the dictionary's
        // default value. The browser address knows no topic, only the language.
        if (Service != null) Service.ShowFAQs(language, topic == SupportFaqType.None ? null : config.Faqs.GetValueOrDefault(topic), issueFields);
        else JavaScriptCalls.OpenURL(config.link_manual.Replace("%language%", language));
    }

    static void ShowConversation(Action<byte[], string> handOver)
    {
        if (Service != null) Service.ShowConversation(GetChatLanguage(Language), issueFields, handOver);
        else JavaScriptCalls.OpenURL(SupportAddress(GameModelManager.CurrentGameModel));
    }

    /// <summary>The support's page, which learns from its address who asks.</summary>
    public static string SupportAddress(GameModel model)
    {
        // The domain serves twice: as it is, and to look up the server's number. The language goes
        // in unchanged here, not reduced as for the chat or the manual.
        string domain = model.Server.CurrentServerDomain;
        return model.Config.link_support
            .Replace("%domain%", domain)
            .Replace("%playerid%", model.Players.Own.ID.ToString(CultureInfo.InvariantCulture))
            .Replace("%serverid%", Config.GetServerID(domain).ToString(CultureInfo.InvariantCulture))
            .Replace("%language%", Language);
    }

    /// <summary>
    /// Maps languages to those used for the chat. The match is exact and in lower case: "sk" gives
    /// "cs", "ja" gives English, and a code not listed, such as "de", comes back unchanged.
    /// </summary>
    public static string GetChatLanguage(string languageCode) => languageCode switch
    {
        "sk" => "cs",
        "pt-br" => "pt",
        "el" or "ko" or "zh" or "tr" or "ru" or "sv" or "da" or "nl" or "ro" or "ja" => LocaProvider.English,
        _ => languageCode,
    };

    /// <summary>
    /// The manual has fewer languages than the chat. "pt-br" must be caught here, or
    /// GetChatLanguage would turn it into "pt"; "sk" passes through and becomes "cs".
    /// </summary>
    public static string GetManualLanguage(string languageCode) => languageCode switch
    {
        "pt-br" or "pt" or "es" or "it" => LocaProvider.English,
        _ => GetChatLanguage(languageCode),
    };

    static void SetTrackingInfo(GameModel model)
    {
        var account = SsoManager.CurrentVQAccount;
        var character = ACharacterPlayerPrefHandling.CurrentCharacterData;
        // Rebuilt at each opening, so changes of mail, language or character since the last one
        // are included. Player and world come from SetUserInfo and are empty before it.
        issueFields.Clear();
        Add(KeyPlayerId, Number, PlayerId);
        Add(KeyCharacterName, SingleLine, UserName);
        Add(KeyServerName, SingleLine, WorldName);
        Add(KeyServerId, Number, WorldId);
        Add(KeyLanguage, SingleLine, Language);
        // An unsaved character counts as not verified, whatever else is true. With no character
        // data at all, the server's mail and sign-on states decide alone.
        Add(KeyVerified, CheckBox, Word(IsVerified(model, character)));
        Add(KeyGSNode, SingleLine, model.Server.CurrentGSNode);
        Add(KeyDeviceID, SingleLine, Device.Id);
        Add(KeyVQALoggedIn, CheckBox, Word(account.IsLoggedIn));
        Add(KeyVQALogInMethod, SingleLine, account.LoggedInWith.ToString());
        Add(KeyVQAValidationState, SingleLine, account.MailStatus.ToString());
        Add(KeyVQAID, SingleLine, account.UserID);
        Add(KeyVQACharacterID, SingleLine, character?.VQAccountCharacterID ?? "");
        Add(KeyVQAMail, SingleLine, account.Mail);
        Add(KeyVQALastErrorCode, Number, SsoManager.LastErrorCode.ToString(CultureInfo.InvariantCulture));

        static void Add(string name, string kind, string value) => issueFields[name] = new(kind, value);
        // Written out because bool.ToString would give "True" and "False" with capitals.
        static string Word(bool value) => value ? "true" : "false";
    }

    /// <summary>Somebody answers for the character: a mail address, a sign-on service or an account.</summary>
    static bool IsVerified(GameModel model, PlayerData? character) => character is not { Unsaved: true }
        && (character is { SSO.Length: > 0 } or { ConnectedToVQAccount: true } || model.Server.EmailValid == EmailValidationState.Validated
            || model.Server.SSOValidated is ValidationState.Validated or ValidationState.ConnectedNoMail);

    static void Forget()
    {
        // Must come before the service is dropped, so that the service still gets its logout.
        LogoutUser();
        Service = null;
        IsSetup = PushRegistered = false;
    }
}
