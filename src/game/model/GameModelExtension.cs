namespace KestroGames.Varnquist.Models;

public static class GameModelExtension
{
    public static bool IsLoggedIntoCharacter(this GameModel? model) => model is { Server.IsConnected: true, Players.Own.ID: > 0 };
}
