/*
 * Keeps the granted permissions as one text divided by commas, and turns them into an access
 * token. Init with the stored permissions and LogIn with the player's answer both end in Grant,
 * which sets CurrentAccessToken before it calls back.
 */
namespace KestroGames.Varnquist.App;

/// <summary>Stands in for the social network's kit. The player may grant all permissions, or all but the last.</summary>
sealed class PracticeSocialNetwork : ISocialKit
{
    const string Granted = "practiceSocialPermissions", UserMail = "player@example.com";
    const SsoAuthenticationMethods Method = SsoAuthenticationMethods.Facebook;
    const int TokenDays = 60;

    /// <summary>
    /// Handed over in Init. LogIn calls it with false before the question and with true after the
    /// answer.
    /// </summary>
    Action<bool>? onHideGame;

    public bool IsInitialized { get; private set; }
    public SocialAccessToken? CurrentAccessToken { get; private set; }

    /// <summary>Who was logged in at the last start still is.</summary>
    public void Init(Action onDone, Action<bool> onHideGame)
    {
        this.onHideGame = onHideGame;
        // After a cancelled login the stored text is empty; a plain split would make one empty
        // permission of it, and Grant would fetch a token.
        Grant(Preferences.GetText(Granted).Split(',', StringSplitOptions.RemoveEmptyEntries), _ =>
        {
            // Set with or without a token, but only once Grant has its result.
            IsInitialized = true;
            onDone();
        });
    }

    /// <summary>The practice network counts no visits.</summary>
    public void ActivateApp() { }

    public void LogIn(IReadOnlyList<string> permissions, Action<SocialAccessToken?> onResult)
    {
        onHideGame?.Invoke(false);
        PracticeSignOn.Ask(Method, "practice_social_text",
            new PracticeChoice("practice_allow", () => Answer([.. permissions])),
            new PracticeChoice("practice_deny_mail", () => Answer([.. permissions.SkipLast(1)])),
            new PracticeChoice("cancel", () => Answer([])));

        // From permissions a, b and c the second choice grants a and b, so the caller must list
        // mail last.
        void Answer(string[] granted)
        {
            onHideGame?.Invoke(true);
            Preferences.SetText(Granted, string.Join(',', granted));
            Grant(granted, onResult);
        }
    }

    public void Query(string path, Action<IReadOnlyDictionary<string, object>?> onResult) =>
        onResult(SsoFacebook.HasPermission(SsoFacebook.ApiFieldEmail) ? new Dictionary<string, object> { [SsoFacebook.ApiFieldEmail] = UserMail } : null);

    /// <summary>
    /// No permissions means no token and no request; a failed fetch also leaves the token null.
    /// </summary>
    void Grant(string[] permissions, Action<SocialAccessToken?> onResult)
    {
        if (permissions.Length == 0) onResult(CurrentAccessToken = null);
        else PracticeSignOn.FetchToken(Method,
            token => onResult(CurrentAccessToken = token == null ? null : new(token, Clock.Utc.AddDays(TokenDays), permissions)));
    }
}
