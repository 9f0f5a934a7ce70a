namespace KestroGames.Varnquist.Network.Responses;

public static class FrameResponseHandler
{
    /// <summary>The frames that the own player may put around the portrait.</summary>
    public static void HandleFrames(GameModel model, Response response, string type)
    {
        var frames = model.Players.Own.PortraitFrames;
        frames.ResetModel();
        foreach (var v in response.Numbers(type).Groups(2)) frames.TryAddFrame((FrameType)v[0], v[1]);
        frames.Changed();
    }
}
