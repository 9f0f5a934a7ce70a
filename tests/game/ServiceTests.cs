/*
 * Follows what the managers for consent, attribution, push, analytics, support and tracking pass
 * on to the services outside. A test puts a recording service into a manager's Service property,
 * drives the managers and compares the record in order, so a call that is missing, doubled or too
 * early fails it. Outside plays four services at once and thereby shows the order between them,
 * and its stored callbacks let the test decide when a service answers. Opened addresses and web
 * requests are caught through Device and Web instead.
 */
namespace KestroGames.Tests;

public class ServiceTests : Fresh
{
    /// <summary>All services in one, and what they were told.</summary>
    sealed class Outside : IConsentService, IAttributionService, IPushService, IAnalyticsService
    {
        readonly List<string> told = [];
        /// <summary>
        /// Doubles as the state of the consent: as long as it is empty, the player counts as
        /// undecided.
        /// </summary>
        public readonly HashSet<string> Allowed = [];
        /// <summary>
        /// Kept instead of run, so that a test can look at the time between a question and its
        /// answer. The empty defaults make a call before Start harmless.
        /// </summary>
        public Action Ready = () => { }, Decided = () => { };

        /// <summary>Since it was last asked.</summary>
        public string Told()
        {
            string all = string.Join(", ", told);
            told.Clear();
            return all;
        }

        public bool ShouldGetConsent => Allowed.Count == 0;
        public string Id => "device 7";

        public void Start(string apiKey, string noticeID, string language, Action ready, Action noticeClosed)
        {
            // Of the arguments just the language is noted, which shows that "pt-br" arrives
            // shortened to "pt".
            told.Add(language);
            Ready = ready;
            Decided = noticeClosed;
        }

        public void ShowNotice() => told.Add("asked");
        public void Reset() => Allowed.Clear();
        public void SetLanguage(string language) => told.Add(language);
        public bool IsEnabled(string vendor) => Allowed.Contains(vendor);

        public void Start(string devKey, string storePackage, bool debug) => told.Add("attribution");
        public void SetUninstallToken(string token) => told.Add($"token {token}");
        public void SetCustomerUserId(string userID) => told.Add($"user {userID}");
        public void Send(string eventName, IReadOnlyDictionary<string, string> values) => told.Add(eventName);

        public Action<string?> Checked = _ => { };
        /// <summary>
        /// The answer is held back until the test calls Checked, so consent can change while the
        /// check is still open.
        /// </summary>
        public void CheckDependencies(Action<string?> done) => Checked = done;
        public void Listen(Action<string> newToken, Action<PushMessage> message) { }
        /// <summary>
        /// Answers within the call, so the token is already there when Checked returns.
        /// </summary>
        public void RequestToken(Action<string> done) => done("t1");
        public void SetConsent(bool granted) => told.Add($"push {granted}");

        public void Start(string build) => told.Add("analytics");
        public void DesignEvent(string name, float? value) => told.Add(name);
        public void ErrorEvent(AnalyticsSeverity severity, string message) => told.Add($"{severity} {message}");
        /// <summary>
        /// The methods with empty bodies leave no trace: a test cannot notice whether they were
        /// called.
        /// </summary>
        public void ProgressionEvent(ProgressionStatus status, string level1, string level2, string level3, int value) { }
        public void SetCustomDimension(int number, string value) { }
        public void SetCustomId(string userId) { }
        public void StartSession() { }
        public void EndSession() { }
    }

    readonly Outside outside = new();

    [Fact]
    public void No_service_learns_of_a_player_who_has_not_decided()
    {
        ConsentManager.Service = outside;
        AttributionManager.Service = outside;
        PushAnalyticsManager.Service = outside;
        VQAnalytics.Service = outside;
        int followUps = 0;
        // Push is started before there is any consent. Its dependency check stays open until
        // Checked is called further down.
        PushAnalyticsManager.Initialize();
        ConsentManager.Initialize("pt-br");
        ConsentManager.ShowNotice(() => followUps++);
        // The service is not ready yet, so the request for the notice shows nothing. Only the
        // start with its language is on record.
        Assert.Equal("pt", outside.Told());

        outside.Ready();
        ConsentManager.ShowNotice(() => followUps++);
        // The notice has now been shown twice, but without a decision no follow-up has run and the
        // attribution gives no ID.
        Assert.Equal(("asked, asked", "", 0), (outside.Told(), AttributionManager.GetID(), followUps));

        outside.Allowed.Add(ConsentManager.VendorIDAnalytics);
        outside.Decided();
        // The token is told as an empty text because push has not fetched one yet. Two requests
        // for the notice lead to a single follow-up.
        Assert.Equal(("attribution, token , analytics, appstart:start", "device 7", 1), (outside.Told(), AttributionManager.GetID(), followUps));

        // Decided is not called again here: the answer to the dependency check is enough to make
        // the push manager look at the consent as it is now.
        outside.Allowed.Add(ConsentManager.VendorIDPushAnalytics);
        outside.Checked(null);
        Assert.Equal(("push True", "t1"), (outside.Told(), PushAnalyticsManager.RegistrationToken));

        ConsentManager.ResetConsent();
        outside.Decided();
        VQAnalytics.NewDesignEvent("after all refused");
        // The reset empties Allowed and asks again. With all refused, attribution still hears the
        // token fetched meanwhile, push is switched off and the design event is dropped. The
        // follow-up does not run a second time.
        Assert.Equal(("asked, token t1, push False", 1), (outside.Told(), followUps));
    }

    [Fact]
    public void An_event_is_reported_as_often_as_it_may_be()
    {
        VQAnalytics.Service = outside;
        // Sent before analytics has started, this event is lost but still uses up its one report
        // for the session. That is why "early" is missing from the record until OnRestart.
        VQAnalytics.NewDesignEvent("early", TrackingFrequencyType.GameSession);
        VQAnalytics.InitAnalytics(canTrack: true);
        Send();
        Send();
        VQAnalytics.OnLogout();
        Send();
        VQAnalytics.OnRestart();
        Send();
        VQAnalytics.NewWarningEvent("a", "b");
        // The first Send reports four events, the second just "always". The logout frees
        // "character" again. The restart frees "early", "character" and "game", but not "once".
        Assert.Equal("analytics, appstart:start, always, character, game, once, always, always, character, always, early, character, game, Warning a b",
            outside.Told());

        static void Send()
        {
            VQAnalytics.NewDesignEvent("always");
            VQAnalytics.NewDesignEvent("early", TrackingFrequencyType.GameSession);
            VQAnalytics.NewDesignEvent("character", TrackingFrequencyType.CharacterSession);
            VQAnalytics.NewDesignEvent("game", TrackingFrequencyType.GameSession);
            VQAnalytics.NewDesignEvent("once", TrackingFrequencyType.GameSessionIgnoreRestart);
        }
    }

    /// <summary>By the current world and, in a browser, by the page around the game.</summary>
    [Theory]
    [InlineData("", "", false, false, "", "https:///news")]
    [InlineData("w1.varnquist.invalid", "", false, false, "", "https://w1.varnquist.invalid/news")]
    [InlineData("S2.BetaInternal.varnquist.invalid", "", true, true, "", "https://S2.BetaInternal.varnquist.invalid/news")]
    [InlineData("w1.varnquist.invalid", "https://betamerge.varnquist.invalid/play?x=1", true, false, "https://betamerge.varnquist.invalid/lang/",
        "https://betamerge.varnquist.invalid/news")]
    public void Betas_are_told_and_short_addresses_made_whole(string world, string page, bool isBeta, bool isInternal, string languages, string news)
    {
        GameModelManager.CurrentGameModel.Server.SetCurrentServerDomain(world);
        Device.PageAddress = page;
        var opened = new List<string>();
        Device.OpenAddress = opened.Add;
        // A text without a scheme gets https and a host in front: the world's, or in the row with
        // a page the page's. An empty world leaves the host empty. The mail address has a scheme
        // of its own and must stay as it is.
        JavaScriptCalls.OpenURL("news");
        JavaScriptCalls.OpenURL("mailto:owl@tavern.invalid");
        // Either address can make a beta: "S2.BetaInternal" counts in spite of its capitals, and
        // next to the plain world w1 the page at "betamerge" is enough. The language path is
        // filled just in the row that has a page.
        Assert.Equal((isBeta, isInternal, languages), (BetaHelper.IsBeta, BetaHelper.IsInternalBeta, BetaHelper.GetLanguagePath()));
        Assert.Equal([news, "mailto:owl@tavern.invalid"], opened);
    }

    sealed class WillingDevice : INotificationService
    {
        /// <summary>
        /// The interface demands the event, but nothing here raises it. Empty accessors spare a
        /// field that would never be used.
        /// </summary>
        public event Action<NotificationPermission>? SettingsChanged { add { } remove { } }

        public void RequestPermission(NotificationOptions options, Action answered) => answered();
        /// <summary>
        /// Answers at once and with consent, so RequestSettings has its result by the time it
        /// returns.
        /// </summary>
        public void GetSettings(Action<NotificationPermission> answer) => answer(NotificationPermission.Authorized);
        public void CancelAllScheduled() { }
        public void OpenSettingsPage() { }
    }

    sealed class Desk : ISupportDeskService
    {
        public List<string> Told { get; } = [];
        public IReadOnlyDictionary<string, IssueField> About { get; private set; } = new Dictionary<string, IssueField>();

        public void Start(string platformId, string domain, IReadOnlyDictionary<string, string> options) { }
        /// <summary>
        /// The values are joined in the order the manager put them in, so the expected text "in
        /// 4711/12 Ann s" also fixes that order.
        /// </summary>
        public void Login(IReadOnlyDictionary<string, string> userData) => Told.Add($"in {string.Join(' ', userData.Values)}");
        public void Logout() => Told.Add("out");
        public void RegisterPush(string token) => Told.Add($"push {token}");
        public void HandlePushNotification(IReadOnlyDictionary<string, string> message) { }
        public void ShowFAQs(string language, SupportFaqInfo? entry, IReadOnlyDictionary<string, IssueField> about) =>
            Show($"faq {language} {entry?.i}", about);
        public void ShowConversation(string language, IReadOnlyDictionary<string, IssueField> about, Action<byte[], string> handOver) =>
            Show($"talk {language}", about);

        void Show(string what, IReadOnlyDictionary<string, IssueField> about)
        {
            Told.Add(what);
            // A copy, so that the check sees the fields as they were when the page opened, even if
            // the manager changes its dictionary later.
            About = new Dictionary<string, IssueField>(about);
        }
    }

    [Fact]
    public void The_support_knows_who_asks_and_where_messages_go()
    {
        var desk = new Desk();
        var model = GameModelManager.CurrentGameModel;
        SupportDeskManager.Service = desk;
        NotificationManager.Service = new WillingDevice();
        // Asked before the desk is set up and before there is a token, so nothing can be
        // registered yet.
        NotificationManager.RequestSettings();
        ConsentManager.Initialize("en");
        SupportDeskManager.SetupSDK();
        PushAnalyticsManager.SetToken("t1");
        NotificationManager.RequestSettings();
        NotificationManager.RequestSettings();
        // The desk hears "t1" once, however often the settings are read. Without a notification
        // service it gets a token of zeros in its place, so messages no longer go to the device.
        NotificationManager.Service = null;
        NotificationManager.RequestSettings();
        SupportDeskManager.SetUserInfo("Ann", 4711, 12, "w12.example", "s");
        SupportDeskManager.LoginUser();
        SupportDeskManager.OpenSupport(model);
        Assert.Equal((15, "Ann", "4711"), (desk.About.Count, desk.About["character_name"].Value, desk.About["player_id"].Value));

        // Logging out empties the name but keeps all 15 fields, so the desk finds the same keys
        // for a player who is not logged in.
        SupportDeskManager.LogoutUser();
        SupportDeskManager.OpenManual(model, SupportFaqType.Login);
        Assert.Equal((15, ""), (desk.About.Count, desk.About["character_name"].Value));
        Assert.Equal(["push t1", "push 0000000", "in 4711/12 Ann s", "talk en", "out", "faq en "], desk.Told);
    }

    [Theory]
    [InlineData("https://count.invalid/e?who=%player_id%&at=%server_domain%&cid=%cid%", "https://count.invalid/e?who=12_3&at=w3.example&cid=c9")]
    [InlineData("https://count.invalid/e?platform=steam", null)]
    public void An_event_is_told_to_the_address_that_belongs_to_it(string address, string? called)
    {
        var model = GameModelManager.CurrentGameModel;
        model.Config.tracking["levelup"] = new() { ["url"] = address };
        // Two numbers make the ID in the address: player 12 in world 3 becomes "12_3".
        model.Config.GameWorldIDs["w3.example"] = 3;
        model.Server.CurrentServerDomain = "w3.example";
        model.Players.Own.ID = 12;
        model.Tracking.CID = "c9";
        var calls = new List<string>();
        // Requests are now answered while frames run, so the commands alone prove nothing. The
        // five frames at the end give them the time.
        Web.RoutesInFrame = true;
        Web.Route("count.invalid", request =>
        {
            calls.Add(request.Address);
            return new WebAnswer { Status = 200 };
        });
        new TrackingCommand("levelup").Execute();
        new TrackingCommand("unheard of").Execute();
        // This world has no number in the configuration, so the same event causes no call. Neither
        // does the unknown event before it.
        model.Server.CurrentServerDomain = "elsewhere.example";
        new TrackingCommand("levelup").Execute();
        for (int frame = 0; frame < 5; frame++) Main.Frame(0.04);
        // The second address has a platform in its query and is not called at all, so its list
        // stays empty.
        Assert.Equal(called == null ? [] : [called], calls);
    }
}
