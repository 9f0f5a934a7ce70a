/*
 * Plays the sign-in with one stored preference. Authenticate reports success at once when it is 1,
 * and otherwise asks the player; Allow stores the consent and authenticates again, while Cancel
 * reports NotAvailable.
 */
namespace KestroGames.Varnquist.App;

/// <summary>Stands in for the platform's game services. Once allowed, it signs in without a question.</summary>
sealed class PracticeGameServices : IGameServicesKit
{
    const string Allowed = "practiceGameServicesAllowed";
    const SsoAuthenticationMethods Method = SsoAuthenticationMethods.GooglePlayGames;

    public event Action<GameServicesStatus, string>? AuthStatusChanged;

    public bool IsAvailable => true;
    public bool IsAuthenticated => Preferences.GetInt(Allowed) == 1;

    public void Authenticate()
    {
        if (IsAuthenticated) AuthStatusChanged?.Invoke(GameServicesStatus.Authenticated, "");
        else PracticeSignOn.Ask(Method, "practice_game_services_text", new PracticeChoice("practice_allow", Allow), new PracticeChoice("cancel", Cancel));
    }

    public void LoadServerCredentials(Action<string?> onLoaded) => PracticeSignOn.FetchToken(Method, onLoaded);

    void Allow()
    {
        // Stored before Authenticate runs again, which would otherwise find IsAuthenticated false
        // and ask the same question once more.
        Preferences.SetInt(Allowed, 1);
        Preferences.Save();
        Authenticate();
    }

    void Cancel() => AuthStatusChanged?.Invoke(GameServicesStatus.NotAvailable, "called off by the player");
}
