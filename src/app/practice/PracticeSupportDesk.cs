namespace KestroGames.Varnquist.App;

/// <summary>A support that lives in the program: a manual to leaf through, and a conversation. It needs to know nobody, and sends nothing.</summary>
sealed class PracticeSupportDesk : ISupportDeskService
{
    /// <summary>The welcome, the hero who waits to be imported, and then a page for each topic.</summary>
    static readonly string[] pages = ["none", "heirloom", .. Enum.GetNames<SupportFaqType>().Skip(1).Select(topic => topic.ToLowerInvariant())];

    public void Start(string platformId, string domain, IReadOnlyDictionary<string, string> options) { }
    public void Login(IReadOnlyDictionary<string, string> userData) { }
    public void Logout() { }
    public void RegisterPush(string token) { }
    public void HandlePushNotification(IReadOnlyDictionary<string, string> message) { }

    public void ShowFAQs(string language, SupportFaqInfo? entry, IReadOnlyDictionary<string, IssueField> about) =>
        ShowPage(Math.Max(0, Array.IndexOf(pages, entry?.i)));

    public void ShowConversation(string language, IReadOnlyDictionary<string, IssueField> about, Action<byte[], string> handOver) =>
        new OpenDialogAction<ISupportConversation>(ScreenType.Feedback, new PracticeConversation(SupportDeskManager.UserId, language, handOver)).Execute();

    static void ShowPage(int index)
    {
        string page = pages[index];
        PracticeSheet.Show(LocaProvider.Localize($"manual_{page}_heading"), LocaProvider.Localize($"manual_{page}_page"),
            new("manual_next", () => ShowPage((index + 1) % pages.Length)),
            new("manual_previous", () => ShowPage((index + pages.Length - 1) % pages.Length)),
            new("manual_close"));
    }
}
