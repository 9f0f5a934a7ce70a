namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Forgets a character on this device. Its world keeps it.</summary>
public sealed class DeleteCharacterFromPlayersPrefsCommand : AGameAction
{
    public string PlayerName { get; set; } = "";
    public string Server { get; set; } = "";

    protected override void DoExecute()
    {
        if (!PlayerPrefHandling.DeleteProfile(PlayerName, Server)) Log.Info($"Prefs: Failed to delete {PlayerName} @ {Server} (not found)");
    }
}
