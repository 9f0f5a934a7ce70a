namespace KestroGames.Tests;

public class ServiceTests : Fresh
{
    /// <summary>All three services in one, and what they were told.</summary>
    sealed class Outside : IConsentService, IAttributionService, IPushService
    {
        readonly List<string> told = [];
        public readonly HashSet<string> Allowed = [];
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

        public void Start(string language, Action ready, Action noticeClosed) => (Ready, Decided) = (ready, noticeClosed);
        public void ShowNotice() => told.Add("asked");
        public void Reset() => Allowed.Clear();
        public void SetLanguage(string language) => told.Add(language);
        public bool IsEnabled(string vendor) => Allowed.Contains(vendor);

        public void Start() => told.Add("attribution");
        public void SetUninstallToken(string token) { }
        public void Send(string userID, string eventName, IReadOnlyDictionary<string, string> values) => told.Add(eventName);

        public void Start(Action ready, Action<string> newToken, Action<IReadOnlyDictionary<string, string>> message) => ready();
        public void SetConsent(bool granted) => told.Add($"push {granted}");
        public void Send(string eventName, IReadOnlyDictionary<string, string> values) => told.Add(eventName);
    }

    [Fact]
    public void No_service_learns_of_a_player_who_has_not_decided()
    {
        var outside = new Outside();
        (ConsentManager.Service, AttributionManager.Service, PushAnalyticsManager.Service) = (outside, outside, outside);
        int followUps = 0;
        PushAnalyticsManager.Initialize();
        ConsentManager.Initialize("en");
        ConsentManager.ShowNotice(() => followUps++);
        Assert.Equal("", outside.Told());

        outside.Ready();
        ConsentManager.ShowNotice(() => followUps++);
        Assert.Equal(("asked, asked", "", 0), (outside.Told(), AttributionManager.GetID(), followUps));

        outside.Allowed.Add(ConsentManager.PushVendor);
        outside.Decided();
        outside.Decided();
        Assert.Equal(("attribution, push True, push True", "device 7", 1), (outside.Told(), AttributionManager.GetID(), followUps));

        ConsentManager.ResetConsent();
        outside.Decided();
        Assert.Equal("asked, push False", outside.Told());
    }

    [Theory]
    [InlineData("https://count.invalid/e?who=%player_id%&at=%server_domain%&cid=%cid%", "https://count.invalid/e?who=12_3&at=w3.example&cid=c9")]
    [InlineData("https://count.invalid/e?platform=steam", null)]
    public void An_event_is_told_to_the_address_that_belongs_to_it(string address, string? called)
    {
        var model = GameModelManager.CurrentGameModel;
        model.Config.tracking["levelup"] = new() { ["url"] = address };
        model.Config.GameWorldIDs["w3.example"] = 3;
        model.Server.CurrentServerDomain = "w3.example";
        model.Players.Own.ID = 12;
        model.Tracking.CID = "c9";
        var calls = new List<string>();
        Web.RoutesInFrame = true;
        Web.Route("count.invalid", request =>
        {
            calls.Add(request.Address);
            return new WebAnswer { Status = 200 };
        });
        new TrackingCommand("levelup").Execute();
        new TrackingCommand("unheard of").Execute();
        model.Server.CurrentServerDomain = "elsewhere.example";
        new TrackingCommand("levelup").Execute();
        for (int frame = 0; frame < 5; frame++) Main.Frame(0.04);
        Assert.Equal(called == null ? [] : [called], calls);
    }
}
