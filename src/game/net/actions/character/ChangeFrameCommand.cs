/*
 * Sends the chosen frame to the server and, once that is accepted, has Save update what is stored
 * of the character.
 */
namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Puts another frame around the own portrait.</summary>
public sealed class ChangeFrameCommand(FrameType frame) : AGameAction
{
    protected override void DoExecute() => Send(new PlayerSetActiveFrameRequest(frame)
    {
        ResponseAction = response =>
        {
            if (response.Success) Save();
        },
    });

    void Save()
    {
        var character = GameModel.Players.Own.Character;
        // A character connected to an account goes through the account service, whose success
        // leads to the same local save as the other branch.
        if (ACharacterPlayerPrefHandling.CurrentCharacterData is { ConnectedToVQAccount: true } player)
            new SyncCharacterCommand(character, SsoManager.CurrentVQAccount.UserID, player.VQAccountCharacterID).Execute();
        else new SaveCharacterToPlayersPrefsCommand { Character = character, CharacterValues = character }.Execute();
    }
}
