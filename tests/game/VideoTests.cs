/*
 * Runs the rewarded-video manager against a fake service and checks when the model offers a video
 * and which placement pays out. The steps share the static manager and the model and build on each
 * other: service set, Initialize, user handed over, two videos shown, logout.
 */
namespace KestroGames.Tests;

public class VideoTests : WithModel
{
    /// <summary>Always has a video, and remembers who watches.</summary>
    sealed class Videos : IRewardedVideoService
    {
        public event Action? Started, AdOpened, AdClosed;
        /// <summary>
        /// Empty accessors satisfy the interface and drop the handler; events the test raises need
        /// a real backing field.
        /// </summary>
        public event Action AdAvailable { add { } remove { } }
        public event Action AdUnavailable { add { } remove { } }
        public event Action AdClicked { add { } remove { } }
        public event Action<string> AdShowFailed { add { } remove { } }
        public event Action<string>? AdRewarded;
        public event Action<AdImpression> ImpressionReady { add { } remove { } }

        public List<string> Users { get; } = [];
        public bool IsVideoReady => true;
        public void Start(string appKey, IReadOnlyDictionary<string, string> metaData) => Started?.Invoke();
        public void SetUserId(string userId) => Users.Add(userId);
        public void SetDynamicUserId(string userId) { }
        public void SetPaused(bool paused) { }
        public void ValidateIntegration() { }
        public void LaunchTestSuite() { }

        /// <summary>
        /// Raises all three events before returning, so the test can check the outcome right after
        /// Execute, without running frames.
        /// </summary>
        public void ShowVideo(string placementName)
        {
            AdOpened?.Invoke();
            AdRewarded?.Invoke(placementName);
            AdClosed?.Invoke();
        }
    }

    [Fact]
    public void Who_has_agreed_watches_under_the_own_name_and_hears_of_lucky_coins()
    {
        var videos = new Videos();
        int payouts = 0;
        EventBus.Instance.AdPayoutEvent += () => payouts++;
        RewardedVideoManager.Service = videos;
        Assert.False(Model.TV.HasVideo());
        RewardedVideoManager.Initialize();
        Assert.True(Model.TV.HasVideo());

        Model.TV.HasUserPermission = Model.Settings.TVOn = true;
        RewardedVideoManager.TrySetUserID(Model, assumeLoggedIn: false);
        Assert.False(Model.TV.HasVideo());
        // Called twice on purpose: Assert.Single below fails if the second call hands the service
        // the same user again.
        RewardedVideoManager.TrySetUserID(Model, assumeLoggedIn: true);
        RewardedVideoManager.TrySetUserID(Model, assumeLoggedIn: true);
        Assert.Equal((true, Model.PlayerIDString), (Model.TV.HasVideo(), Assert.Single(videos.Users)));

        // The service rewards both placements, yet the count stays 0 after SkipArena and becomes 1
        // after LuckyCoins.
        new ShowVideoCommand(PlacementType.SkipArena).Execute();
        Assert.Equal((PlacementType.SkipArena, 0), (Model.TV.RewardedPlacement, payouts));
        new ShowVideoCommand(PlacementType.LuckyCoins).Execute();
        Assert.Equal((PlacementType.LuckyCoins, 1), (Model.TV.RewardedPlacement, payouts));

        RewardedVideoManager.OnPlayerLogout();
        Assert.False(Model.TV.HasVideo());
    }
}
