namespace KestroGames.Varnquist.Sso;

/// <summary>
/// The account that the player signed in to, if any. There is one for the whole run; signing out empties it. A stored
/// token counts as signed in until the account service says otherwise.
/// </summary>
public sealed class VQAccount
{
    public const string PREF_AUTOLOGIN = "vqaautologin";
    public const string PREF_CREDENTIALS = "credentials";
    public const string PREF_AUTOLOGIN_CHARACTER = "autologinchar_";
    public const string PREF_SURVEY_OPT_OUT = "surveyoptout_";
    public const string PREF_DEVICE_ID = "deviceid";

    /// <summary>The account's sign within texts.</summary>
    public const string IconVQAccount = "<sprite=\"symbol_vqa\" index=0>";

    const string DeviceType = "android";
    const int DeviceIDSeconds = 86_400;

    readonly VQAccountIgnoredCharactersList ignoredCharacters = new();
    VQAccountCharacterList characters = new();
    Surveys? surveys;
    bool isLoggedIn;

    public VQAccount()
    {
        LoadCredentials();
        if (Credentials.Secret == "") return;
        IsLoggedIn = true;
        LoggedInWith = Credentials.UsedMethod;
    }

    /// <summary>Raised at every sign-in and sign-out, also when nothing changed.</summary>
    public event Action? OnLoginStateChanged;

    public bool IsLoggedIn
    {
        get => isLoggedIn;
        set
        {
            isLoggedIn = value;
            OnLoginStateChanged?.Invoke();
        }
    }

    public string UserID
    {
        get;
        set
        {
            if (field != "" && field != value) Owner++;
            field = value;
        }
    } = "";

    /// <summary>Another number after every sign-out, and for every other account: an answer to a question of the former owner comes too late.</summary>
    public int Owner { get; private set; }

    public string AccountName { get; set; } = "";

    /// <summary>The confirmed address; empty for none.</summary>
    public string Mail { get; set; } = "";

    public string PaymentMail { get; set; } = "";
    public string InvoiceMail => PaymentMail != "" ? PaymentMail : Mail;
    public bool HasAnyMailForInvoice { get; private set; }

    /// <summary>The address that waits for its confirmation.</summary>
    public string NewMail { get; set; } = "";

    public VQAccountMailStatus MailStatus { get; set; }

    /// <summary>The address of the registration waits for its confirmation.</summary>
    public bool HasTacrAction { get; set; }

    public bool HasMailChangeAction { get; set; }
    public SsoAuthenticationMethods LoggedInWith { get; set; }
    public VQAccountCredentials Credentials { get; private set; } = VQAccountCredentials.CreateInvalid();
    public DeviceID DeviceID { get; private set; } = DeviceID.CreateInvalid();

    /// <summary>The ways in that are connected to the account.</summary>
    public HashSet<SsoAuthenticationMethods> UsedMethods { get; } = [];

    /// <summary>Seconds since 1970, UTC.</summary>
    public int AccountLockedUntil { get; set; }

    /// <summary>More than one on a world.</summary>
    public bool CanHaveMultipleCharacters { get; set; }

    /// <summary>The linked user of the streaming service; -1 for none.</summary>
    public int TwitchID { get; private set; } = -1;

    public string TwitchUsername { get; private set; } = "";
    public Surveys Surveys => surveys ??= new(GameModelManager.CurrentGameModel);

    /// <summary>A new list also renews what the device stores.</summary>
    public VQAccountCharacterList Characters
    {
        get => characters;
        set
        {
            characters = value;
            PlayerPrefHandling.VQAccount.Init(value.characters);
            SetAutoLoginCharacter(GetAutoLoginCharacterID());
        }
    }

    public static string CredentialsPrefKey => PREF_CREDENTIALS + PlayerPrefHandling.KeySuffix;
    public static string AutoLoginPrefKey => PREF_AUTOLOGIN + PlayerPrefHandling.KeySuffix;
    public string AutoLoginCharPrefKey => PREF_AUTOLOGIN_CHARACTER + UserID;
    public string SurveyOptOut => PREF_SURVEY_OPT_OUT + UserID;

    public void SubscribeToLoginStateChanged(Action action) => OnLoginStateChanged += action;
    public void UnsubscribeToLoginStateChanged(Action action) => OnLoginStateChanged -= action;

    // ---- the stored sign-in

    public void LoadCredentials()
    {
        if (VQAccountCredentials.FromJson(ProtectedValue.Get(CredentialsPrefKey)) is not { } stored) return;
        Credentials = stored;
        AccountName = stored.Identifier;
    }

    public void SaveCredentials(VQAccountCredentials credentials) => ProtectedValue.Set(CredentialsPrefKey, credentials.ToJson());

    public void DeleteCredentials() => ProtectedValue.Delete(CredentialsPrefKey);

    public void SetAutologin(bool useAutologin) => Preferences.SetInt(AutoLoginPrefKey, useAutologin ? 1 : 0);

    public bool UsesAutoLogin() => Preferences.GetInt(AutoLoginPrefKey) == 1;

    public void DeleteAutoLogin()
    {
        if (Preferences.Has(AutoLoginPrefKey)) SetAutologin(false);
    }

    /// <summary>Whether the stored sign-in can be renewed without asking.</summary>
    public bool AutoLogin()
    {
        if (!UsesAutoLogin()) return false;
        LoadCredentials();
        return Credentials is { UsedMethod: not SsoAuthenticationMethods.Invalid, Refresh.Length: > 0 };
    }

    // ---- what the account service told

    public void OnAuthSucceeded(string accessToken, string refreshToken, SsoAuthenticationMethods usedMethod)
    {
        LoggedInWith = usedMethod;
        IsLoggedIn = true;
        Credentials = new(AccountName, accessToken, refreshToken, usedMethod);
        SaveCredentials(Credentials);
        ignoredCharacters.LoadFromPrefs();
    }

    public void OnStatusSucceeded(string userID, string name, string mail, string invoiceMail, bool multipleAccountsAllowed)
    {
        UserID = userID;
        AccountName = name;
        Mail = mail;
        PaymentMail = invoiceMail;
        HasAnyMailForInvoice = InvoiceMail != "";
        CanHaveMultipleCharacters = multipleAccountsAllowed;
        UpdateAccountStatus();
    }

    public void UpdateAccountStatus()
    {
        if (Mail == "")
        {
            MailStatus = HasTacrAction && NewMail != "" ? VQAccountMailStatus.NotValidatedMail : VQAccountMailStatus.None;
            return;
        }
        AddAuthMethod(SsoAuthenticationMethods.Mail);
        if (HasMailChangeAction) MailStatus = VQAccountMailStatus.NotValidatedNewMail;
        else if (!HasTacrAction) MailStatus = VQAccountMailStatus.ValidatedMail;
    }

    public void OnSignUpMailSucceeded(string userID, string name)
    {
        OnSignUpSSOSucceeded(userID, name);
        MailStatus = VQAccountMailStatus.NotValidatedMail;
    }

    public void OnSignUpSSOSucceeded(string userID, string name) => (UserID, AccountName) = (userID, name);

    public void AddAuthMethod(SsoAuthenticationMethods method) => UsedMethods.Add(method);

    public void OnTwitchConnectSucceeded(int id, string username) => (TwitchID, TwitchUsername) = (id, username);

    public void ResetTwitchInfos() => OnTwitchConnectSucceeded(-1, "");

    // ---- signing out

    public void OnLogoutReceived() => ResetAccount();

    public void OnLogoutSucceeded() => ResetAccount();

    /// <summary>Signs out on this device.</summary>
    public void ResetAccount()
    {
        IsLoggedIn = false;
        Owner++;
        UserID = AccountName = Mail = PaymentMail = "";
        Credentials = VQAccountCredentials.CreateInvalid();
        MailStatus = VQAccountMailStatus.None;
        HasTacrAction = HasMailChangeAction = false;
        Surveys.ResetModel();
        ResetTwitchInfos();
        UsedMethods.Clear();
        DeleteCredentials();
        DeleteAutoLogin();
        VQAccountRequest.ForgetAuthorization();
        characters.Reset();
        ignoredCharacters.Reset();
        PlayerPrefHandling.VQAccount.Reset();
        Preferences.Save();
    }

    // ---- the device

    /// <summary>Takes the stored name of this device, and asks for a new one once it has run out.</summary>
    public void LoadDeviceID()
    {
        DeviceID = DeviceID.FromJson(Preferences.GetText(PREF_DEVICE_ID));
        if (!DeviceID.IsValid) GetDeviceID();
    }

    public void GetDeviceID() => VQAccountRequest.GetDeviceID(DeviceType, Device.Id, AppInfo.FullVersion);

    public void UpdateDeviceID(string deviceID)
    {
        DeviceID = new(deviceID, UnixTimestamp.UtcSeconds + DeviceIDSeconds);
        SaveDeviceID();
    }

    public void SaveDeviceID() => Preferences.SetText(PREF_DEVICE_ID, DeviceID.ToJson());

    // ---- characters

    public string GetAutoLoginCharacterID() => Preferences.GetText(AutoLoginCharPrefKey);

    public void SetAutoLoginCharacter(string characterID)
    {
        if (characterID == "") characters.ResetAutoLoginCharacter();
        else characters.GetAutoLoginCharacter(characterID);
    }

    public void SaveCharacterAutoLogin(string characterID)
    {
        Preferences.SetText(AutoLoginCharPrefKey, characterID);
        Preferences.Save();
        SetAutoLoginCharacter(characterID);
    }

    public bool CanAddCharacterOnWorld(int worldID) => CanHaveMultipleCharacters || !characters.HasCharacterOnGameWorld(worldID);

    public bool IsCharacterOnIgnoreList(int characterID, int worldID) => ignoredCharacters.Contains(characterID, worldID);

    public void AddCharacterToIgnoreList(int characterID, int worldID)
    {
        ignoredCharacters.Add(characterID, worldID);
        ignoredCharacters.Persist();
    }
}
