/*
 * Obtains a token from the game services kit by a chain of callbacks. Init subscribes to the kit's
 * status changes and notes whether it is available, so it must run before Login can succeed. Login
 * registers its callbacks and starts authentication; OnAuthStatusChange then requests the
 * credentials, and LogServerCredentials keeps the token and ends the sign-in.
 */
namespace KestroGames.Varnquist.Sso;

/// <summary>Signs in through the platform's game services. Its token ends with the program.</summary>
public sealed class SsoGooglePlayGames : AKitSsoMethod
{
    bool available;
    string token = "";

    /// <summary>None on a platform without them.</summary>
    public static IGameServicesKit? Kit { get; set; }

    public override string MethodName => SsoManager.MethodNameGooglePlayGames;
    public override SsoAuthenticationMethods MethodType => SsoAuthenticationMethods.GooglePlayGames;
    public override string LocaKey => "google_play_games";
    public override string Token => token;
    public override bool IsLoggedIn => Kit?.IsAuthenticated == true;
    public override bool HasRequiredPermissions => true;
    public override bool IsAvailable => available;
    public override bool IsInitialized => available;
    public override bool IsConnected => available;

    public override void Init(Action? onInit)
    {
        if (Kit is { } kit)
        {
            // Removed before it is added, so that repeated calls of Init leave one subscription
            // and a status is handled once.
            kit.AuthStatusChanged -= OnAuthStatusChange;
            kit.AuthStatusChanged += OnAuthStatusChange;
            available = kit.IsAvailable;
        }
        onInit?.Invoke();
    }

    public override void Login(Action? onSuccess, Action? onFailure, bool forceLogin)
    {
        BeginLogin(onSuccess, onFailure);
        Resume();
    }

    public override void Resume()
    {
        if (available) Kit!.Authenticate();
        else EndLogin(hasSucceeded: false);
    }

    public override void Reset() => token = "";

    public override void GetEmailAddress(Action<string> onSuccess) { }

    void OnAuthStatusChange(GameServicesStatus result, string error)
    {
        if (error != "") Log.Info($"SSO| {MethodName}: {error}");
        // Any other status without an error text leaves the sign-in pending for a later one.
        if (result == GameServicesStatus.Authenticated) Kit!.LoadServerCredentials(LogServerCredentials);
        else if (result == GameServicesStatus.NotAvailable || error != "") EndLogin(hasSucceeded: false);
    }

    void LogServerCredentials(string? idToken)
    {
        token = idToken ?? "";
        if (token == "") Log.Info($"SSO| {MethodName} gave no credentials");
        // Authentication alone is not enough: a null or empty credential fails the sign-in.
        EndLogin(hasSucceeded: token != "");
    }

    public static void Forget() => Kit = null;
}
