namespace KestroGames.Varnquist.Services;

/// <summary>
/// The service that pays players for trying out other programs. Everything it tells comes on the main thread; problems with a code and a message.
/// </summary>
public interface IOfferWallService
{
    event Action Connected, UserIdSet;
    event Action<int, string> ConnectWarning, ConnectFailed, UserIdFailed;
    /// <summary>The name of the placement, and what went wrong.</summary>
    event Action<string, string> PlacementFailed;
    /// <summary>The name of the placement.</summary>
    event Action<string> PlacementReceived, ContentReady, ContentShown, ContentDismissed;

    void Connect(string sdkKey);
    void SetPrivacyPolicy(bool subjectToGDPR, bool hasConsent);
    void SetUserId(string userId);
    void RequestContent(string placement);
    bool IsContentReady(string placement);
    void ShowContent(string placement);
}
