/*
 * Carries out one sign-in and reports the outcome through onSuccess or onFailure. The constructor
 * used decides the way: with a method, the provider's login runs first and the account service is
 * asked afterwards; without one, mail and password go straight to the service. Both ways meet in
 * OnSignedIn and OnRefused, while OnCalledOff ends an attempt that never reached the service.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Signs in to an account, by mail and password or by a sign-on method.</summary>
public sealed class VQAccountLoginAction : AUIAction
{
    /// <summary>
    /// Takes the method's key and the IDs of a title and a text. All are empty where the reason stands in <see cref="SsoManager.LastErrorCode"/>.
    /// </summary>
    public delegate void FailureAction(string methodKey, string errorTitleKey, string errorTextKey);

    readonly ASsoMethod? ssoMethod;
    readonly string accountName = "", password = "";
    readonly bool stayLoggedIn;
    readonly Action? onSuccess;
    readonly FailureAction onFailure;
    /// <summary>
    /// Stays set for the life of the action, so one instance repeats itself at most once.
    /// </summary>
    bool hasRetried;

    public VQAccountLoginAction(ASsoMethod ssoMethod, bool stayLoggedIn, Action? onSuccess, FailureAction onFailure)
    {
        this.ssoMethod = ssoMethod;
        this.stayLoggedIn = stayLoggedIn;
        this.onSuccess = onSuccess;
        this.onFailure = onFailure;
    }

    public VQAccountLoginAction(string accountName, string password, bool stayLoggedIn, Action? onSuccess, FailureAction onFailure)
    {
        this.accountName = accountName;
        this.password = password;
        this.stayLoggedIn = stayLoggedIn;
        this.onSuccess = onSuccess;
        this.onFailure = onFailure;
    }

    static string Language => LocaProvider.CurrentLanguage ?? "";

    protected override void DoExecute()
    {
        // Cleared first, so that a code left by an earlier attempt is not read as the reason for
        // this one.
        SsoManager.LastErrorCode = VQAccountErrorCodes.UNKNOWN;
        EventBus.Instance.OnIsLoading(true, "");
        if (ssoMethod is not { } method)
        {
            VQAccountRequest.LoginWithMail(accountName, password, Language, stayLoggedIn, OnSignedIn, OnRefused);
            return;
        }
        VQAnalyticsHelper.SSOAttempt(GameModel);
        method.Login(() =>
        {
            // A provider login can succeed without granting the needed permissions; that counts as
            // called off.
            if (method.HasRequiredPermissions) VQAccountRequest.LoginWithSSO(method, Language, stayLoggedIn, OnSignedIn, OnRefused);
            else OnCalledOff(method);
        }, () => OnCalledOff(method), forceLogin: false);
    }

    void OnSignedIn()
    {
        EventBus.Instance.OnIsLoading(false, "");
        SsoManager.CurrentVQAccount.SetAutologin(stayLoggedIn);
        Preferences.Save();
        onSuccess?.Invoke();
    }

    void OnRefused()
    {
        EventBus.Instance.OnIsLoading(false, "");
        // The code must be read before DoExecute, which resets it. Mail logins have no method and
        // so are not repeated.
        if (ssoMethod != null && !hasRetried && ssoMethod.VQAccountRetryLoginOnSsoServerError(SsoManager.LastErrorCode))
        {
            hasRetried = true;
            DoExecute();
        }
        else onFailure(ssoMethod?.LocaKey ?? "", "", "");
    }

    void OnCalledOff(ASsoMethod method)
    {
        EventBus.Instance.OnIsLoading(false, "");
        onFailure(method.LocaKey, "connection_error", SsoManager.CancelledTextID(method));
    }
}
