namespace KestroGames.Varnquist.Models;

public static class GameModelExtension
{
    public static bool IsLoggedIntoCharacter(this GameModel? model) => model is { Server.IsConnected: true, Players.Own.ID: > 0 };

    /// <summary>The character is a guest's: lost with the device.</summary>
    public static bool IsUnsaved(this GameModel? model) => model != null && PlayerPrefHandling.Local.GetCurrentPlayerUnsaved(model);

    /// <summary>The character was signed in through another service.</summary>
    public static bool HasLocalCharacterSso(this GameModel? model) => model != null && PlayerPrefHandling.Local.GetCurrentPlayerSSO(model) != "";
}
