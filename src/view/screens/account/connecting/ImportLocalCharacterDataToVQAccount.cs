namespace KestroGames.Varnquist.View.UIActions;

/// <summary>After a character has joined the account: what the device knew about it goes along.</summary>
public sealed class ImportLocalCharacterDataToVQAccount(PlayerData data, string vqAccountCharacterID, string characterName, string gameWorld) : AUIAction
{
    protected override void DoExecute()
    {
        PlayerPrefHandling.VQAccount.TakeOver(data, vqAccountCharacterID);
        data.Name = characterName;
        data.Server = gameWorld;
    }
}
