namespace KestroGames.Varnquist.Network.Responses;

public static class TwitchResponseHandler
{
    /// <summary>The token of the live-streaming service, and until when it holds.</summary>
    public static void ParseTwitchData(GameModel model, Response response, string type)
    {
        var token = new Fields(response.Raw(type).Split('/'));
        if (token.Count < 2) return;
        model.Settings.StreamingAccessToken = token.Raw(0);
        model.Settings.StreamingAccessTokenDate = token.Int(1);
        model.Settings.SaveStreamingSettings(false);
    }
}
