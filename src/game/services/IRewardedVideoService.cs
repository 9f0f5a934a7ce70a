namespace KestroGames.Varnquist.Services;

/// <summary>The service that pays players for watching videos. Everything it tells comes on the main thread.</summary>
public interface IRewardedVideoService
{
    event Action Started, AdOpened, AdClosed, AdAvailable, AdUnavailable, AdClicked;
    /// <summary>What went wrong.</summary>
    event Action<string> AdShowFailed;
    /// <summary>The name of the placement that the video has paid for.</summary>
    event Action<string> AdRewarded;
    event Action<AdImpression> ImpressionReady;

    bool IsVideoReady { get; }

    /// <summary>The game stands still while a video runs.</summary>
    void Start(string appKey, IReadOnlyDictionary<string, string> metaData);
    void SetUserId(string userId);
    void SetDynamicUserId(string userId);
    void SetPaused(bool paused);
    void ShowVideo(string placementName);
    void ValidateIntegration();
    void LaunchTestSuite();
}
