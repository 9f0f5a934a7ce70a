namespace KestroGames.Varnquist.Network.Requests;

static class LoginAnswer
{
    /// <summary>One that broke off before it said who has come has let nobody in.</summary>
    public static void Check(GameModel model, Response response)
    {
        if (response.Success && model.Players.Own is ({ ID: 0 } or { Name: "" })) response.Fail(ErrorHandling.ERROR_SERVER_NOT_AVAILABLE);
    }
}
