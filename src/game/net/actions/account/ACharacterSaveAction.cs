namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Tells a server of the own character's look, which the device keeps once the server has agreed.</summary>
public abstract class ACharacterSaveAction(ICharacter character) : AGameAction
{
    protected ICharacter Character => character;

    protected abstract ARequest CreateRequest();

    protected override void DoExecute()
    {
        var request = CreateRequest();
        request.ResponseAction = response =>
        {
            if (response.Success) new SaveCharacterToPlayersPrefsCommand { Character = GameModel.Players.Own.Character, CharacterValues = character }.Execute();
        };
        Send(request);
    }
}
