namespace KestroGames.Varnquist.Network.Responses;

/// <summary>Brings the messages of an answer into the game model.</summary>
public static class ResponseHandling
{
    /// <param name="canPostpone">Whether messages of postponed types are held back instead.</param>
    public static void HandleResponse(GameModel model, Response response, bool canPostpone) { }
}
