/*
 * Drives the social kit's sign-in and keeps the resulting token and its expiry in ProtectedValue.
 * Init restores both before it starts the kit, and InitCallback then releases the waiting
 * callback. Login registers its callbacks through BeginLogin, then either asks the kit for
 * permissions or reuses its current token; both ways end in AuthCallback, which stores the token,
 * sets the state and calls EndLogin. The kit and the email address are static, while token and
 * state belong to the instance.
 */
namespace KestroGames.Varnquist.Sso;

/// <summary>Signs in through the social network. Its token is kept for the next start.</summary>
public sealed class SsoFacebook : AKitSsoMethod
{
    public const string PrefKeyAccessToken = "facebookAccessToken", PrefKeyAccessTokenExpires = "facebookAccessTokenExpires", ApiFieldEmail = "email";

    const string RoundTrip = "O";

    string accessToken = "";
    DateTime? accessTokenExpires;
    SsoFacebookLoginState loginState;
    Action? onInit;
    bool wasStarted;

    /// <summary>True while a screen of the kit hides the game.</summary>
    public static event Action<bool>? OnShowFacebookOverlay;

    public event Action<SsoFacebookLoginState>? OnLoginStateChanged;

    /// <summary>None on a platform without it.</summary>
    public static ISocialKit? Kit { get; set; }

    public static IReadOnlyList<string> RequiredPermissions { get; } = ["public_profile", ApiFieldEmail];
    public static string EmailAddress { get; private set; } = "";

    public override string MethodName => SsoManager.MethodNameFacebook;
    public override SsoAuthenticationMethods MethodType => SsoAuthenticationMethods.Facebook;
    public override string LocaKey => "facebook";
    public override string Token => accessToken;
    public override bool IsUsingLazyInit => true;
    public override bool IsLoggedIn => loginState == SsoFacebookLoginState.LoggedIn;
    public override bool HasRequiredPermissions => RequiredPermissions.All(HasPermission);
    public override bool IsAvailable => Kit != null && DeviceInfo.IsMobile;
    public override bool IsInitialized => Kit?.IsInitialized == true;
    /// <summary>
    /// A token without an expiry counts as connected, because comparing null with &lt;= gives
    /// false; one that expires exactly now does not.
    /// </summary>
    public override bool IsConnected => IsAvailable && accessToken != "" && !(accessTokenExpires <= Clock.Utc);

    protected override bool SearchesBeta => BetaHelper.IsBeta;

    public SsoFacebookLoginState LoginState
    {
        get => loginState;
        set
        {
            if (loginState == value) return;
            loginState = value;
            OnLoginStateChanged?.Invoke(value);
        }
    }

    public static bool HasPermission(string permission) => Kit?.CurrentAccessToken?.Permissions.Contains(permission) == true;

    public override void Init(Action? onInit)
    {
        wasStarted = true;
        // Resume and LazyInit pass null, which must not drop a callback still waiting for the kit.
        this.onInit = onInit ?? this.onInit;
        accessToken = ProtectedValue.Get(PrefKeyAccessToken);
        // An empty or unreadable entry gives null, the same as a token without expiry.
        accessTokenExpires = DateTime.TryParseExact(ProtectedValue.Get(PrefKeyAccessTokenExpires), RoundTrip, CultureInfo.InvariantCulture,
            DateTimeStyles.AdjustToUniversal, out var expires) ? expires : null;
        // Without a kit the pattern does not match either, so InitCallback runs at once and the
        // caller is still answered.
        if (Kit is { IsInitialized: false } kit) kit.Init(InitCallback, OnHideGame);
        else InitCallback();
    }

    public override void Resume()
    {
        if (wasStarted) Init(null);
    }

    public override void Login(Action? onSuccess, Action? onFailure, bool forceLogin)
    {
        // Comes before WhenReady, whose callbacks may run at once and reach EndLogin, which needs
        // the pending callbacks.
        BeginLogin(onSuccess, onFailure);
        WhenReady(() =>
        {
            if (forceLogin || !HasRequiredPermissions)
            {
                Kit!.LogIn(RequiredPermissions, AuthCallback);
                return;
            }
            // He was logged in already: nobody is told of a change.
            loginState = SsoFacebookLoginState.LoggedIn;
            // The token is not null here, since HasPermission is false without one.
            AuthCallback(Kit!.CurrentAccessToken);
        }, () => EndLogin(hasSucceeded: false));
    }

    public override void Reset()
    {
        accessToken = "";
        accessTokenExpires = null;
        EmailAddress = "";
        // Overwrites the kept copies too; otherwise the next Init would bring the old token back.
        Store();
    }

    public override void GetEmailAddress(Action<string> onSuccess) => GetOwnUserValue<string>(ApiFieldEmail, mail => onSuccess(EmailAddress = mail ?? ""));

    static void GetOwnUserValue<T>(string key, Action<T?> callback) where T : class =>
        Kit?.Query("/me?fields=" + key, result => callback(result?.GetValueOrDefault(key) as T));

    static void OnHideGame(bool isGameShown) => OnShowFacebookOverlay?.Invoke(!isGameShown);

    void InitCallback()
    {
        if (IsInitialized) Kit!.ActivateApp();
        else Log.Error($"SSO| The kit of {MethodName} could not be started");
        var then = onInit;
        // Cleared before the call, so that a callback which starts Init anew keeps its own.
        onInit = null;
        then?.Invoke();
    }

    void AuthCallback(SocialAccessToken? token)
    {
        // Token first, so that listeners to the state change already find the new one; null leaves
        // the former token in place.
        if (token != null) UpdateAccessTokenData(token);
        LoginState = token == null ? SsoFacebookLoginState.Initialized : SsoFacebookLoginState.LoggedIn;
        EndLogin(IsLoggedIn);
    }

    void UpdateAccessTokenData(SocialAccessToken token)
    {
        accessToken = token.Text;
        accessTokenExpires = token.Expires;
        Store();
    }

    void Store()
    {
        ProtectedValue.Set(PrefKeyAccessToken, accessToken);
        ProtectedValue.Set(PrefKeyAccessTokenExpires, accessTokenExpires?.ToString(RoundTrip, CultureInfo.InvariantCulture) ?? "");
    }

    public static void Forget()
    {
        Kit = null;
        EmailAddress = "";
        OnShowFacebookOverlay = null;
    }
}
