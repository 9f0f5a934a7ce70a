namespace KestroGames.Varnquist.App;

/// <summary>Stands in for the offer wall's service. Its content is the <see cref="PracticeFence"/>.</summary>
public sealed class PracticeOfferWall : IOfferWallService
{
    string customer = "";

    public event Action? Connected, UserIdSet;
    public event Action<string>? PlacementReceived, ContentReady, ContentShown, ContentDismissed;

    // Nothing can go wrong before the fence asks the world for its notes, and of that it tells the player itself.
    public event Action<int, string> ConnectWarning { add { } remove { } }
    public event Action<int, string> ConnectFailed { add { } remove { } }
    public event Action<int, string> UserIdFailed { add { } remove { } }
    public event Action<string, string> PlacementFailed { add { } remove { } }

    public void Connect(string sdkKey) => Connected?.Invoke();

    /// <summary>It keeps nothing about anybody.</summary>
    public void SetPrivacyPolicy(bool subjectToGDPR, bool hasConsent) { }

    public void SetUserId(string userId)
    {
        customer = userId;
        UserIdSet?.Invoke();
    }

    public void RequestContent(string placement)
    {
        PlacementReceived?.Invoke(placement);
        ContentReady?.Invoke(placement);
    }

    public bool IsContentReady(string placement) => true;

    public void ShowContent(string placement)
    {
        PracticeFence.Show(customer, onClosed: () => ContentDismissed?.Invoke(placement));
        ContentShown?.Invoke(placement);
    }
}
