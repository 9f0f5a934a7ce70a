namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Has the account service fetch what has changed about one of its characters.</summary>
public sealed class SyncCharacterCommand(ICharacter character, string uuID, string characterID) : ACharacterSaveAction(character)
{
    protected override ARequest CreateRequest() => new VQAccountCharSyncData(uuID, characterID);
}
