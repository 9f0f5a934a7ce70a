namespace KestroGames.Varnquist.Network.Requests;

public sealed class UnlockFeatureRequest : ARequest
{
    /// <summary>Who leaves the celebration and comes back before the answer sees it again, but takes note only once.</summary>
    public UnlockFeatureRequest(Unlock unlock) : base("UnlockFeature", unlock.Type, unlock.ID) => IsShared = true;
}
