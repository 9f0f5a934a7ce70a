namespace KestroGames.Varnquist.Services;

/// <summary>The service in which players read answers and write to the support.</summary>
public interface ISupportDeskService
{
    void Start(string platformId, string domain, IReadOnlyDictionary<string, string> options);
    void Login(IReadOnlyDictionary<string, string> userData);
    void Logout();
    void RegisterPush(string token);
    void HandlePushNotification(IReadOnlyDictionary<string, string> message);

    /// <param name="entry">None for everything.</param>
    void ShowFAQs(string language, SupportFaqInfo? entry, IReadOnlyDictionary<string, IssueField> about);

    /// <param name="handOver">For going on at another device: gets the picture of a QR code, and the address in it.</param>
    void ShowConversation(string language, IReadOnlyDictionary<string, IssueField> about, Action<byte[], string> handOver);
}
