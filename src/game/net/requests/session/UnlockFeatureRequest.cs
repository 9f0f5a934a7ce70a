namespace KestroGames.Varnquist.Network.Requests;

public sealed class UnlockFeatureRequest(Unlock unlock) : ARequest("UnlockFeature", unlock.Type, unlock.ID);
