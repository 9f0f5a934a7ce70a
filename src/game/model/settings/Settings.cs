namespace KestroGames.Varnquist.Models;

/// <summary>The player's settings on this device.</summary>
public sealed class Settings(GameModel root) : AModel<GameModel>(root)
{
    public ChatAlertLevel ChatAlertSettings { get; set; } = ChatAlertLevel.AllMessages;
    public string StreamingAccessToken { get; set; } = "";
    public int StreamingAccessTokenDate { get; set; }
    public long DisablePushServer { get; set; }
    public void SaveStreamingSettings(bool skipSave) { } // shell

    public override void ResetModel() { } // shell
}
