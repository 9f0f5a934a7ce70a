namespace KestroGames.Varnquist.Network.Responses;

public static class FeaturesResponseHandler
{
    /// <summary>The server's switches: a feature, one of its parts, and its state.</summary>
    public static void FeatureStatus(GameModel model, Response response, string type)
    {
        model.FeatureFlags.Status.Clear();
        foreach (var v in response.Numbers(type).Groups(3))
            model.FeatureFlags.SetStatus((UnlockType)v[0], v.Int(1), (FeatureStatus)v[2]);
    }
}
