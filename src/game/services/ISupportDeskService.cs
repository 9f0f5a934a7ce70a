namespace KestroGames.Varnquist.Services;

/// <summary>The service in which players read answers and write to the support.</summary>
public interface ISupportDeskService
{
    void Start();
    void Login(string userId, string userName, string userAuthToken);
    void Logout();
    void RegisterPush(string token);
    void HandlePushNotification(IReadOnlyDictionary<string, string> message);

    /// <param name="entry">None for everything.</param>
    void ShowFAQs(string language, SupportFaqInfo? entry, IReadOnlyDictionary<string, IssueField> about);

    void ShowConversation(string language, IReadOnlyDictionary<string, IssueField> about);
}
