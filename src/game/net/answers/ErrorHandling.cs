namespace KestroGames.Varnquist.Network.Responses;

/// <summary>Decides what becomes of a refusal that its sender did not deal with.</summary>
public static class ErrorHandling
{
    public static void HandleError(GameModel gameModel, Response response) { }
}
