namespace KestroGames.Varnquist.View.UIActions;

/// <summary>After a character has joined the account: what the device knew about it goes along.</summary>
public sealed class ImportLocalCharacterDataToVQAccount(PlayerData data, string vqAccountCharacterID, string characterName, string gameWorld) : AUIAction
{
    protected override void DoExecute()
    {
        var cid = PlayerPrefHandling.GetPlayerCID(data.Name, data.Server);
        PlayerPrefHandling.Local.DeleteProfile(data.SaveSlot, save: false);
        (data.Name, data.Server) = (characterName, gameWorld);
        PlayerPrefHandling.VQAccount.ImportFromLocal(data, vqAccountCharacterID, cid, save: true);
    }
}
