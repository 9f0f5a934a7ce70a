/*
 * Copies class, race, gender and portrait from one character to the other, then announces the
 * change and saves the current player. It does not run unless both are set.
 */
namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Gives the own character a look and keeps it on the device.</summary>
public sealed class SaveCharacterToPlayersPrefsCommand : AGameAction
{
    public ICharacter? Character { get; set; }
    public ICharacter? CharacterValues { get; set; }

    public override bool CanExecute => Character != null && CharacterValues != null;

    protected override void DoExecute()
    {
        // Both may be the same object, as in ChangeFrameCommand; then only the steps below matter.
        Character!.Class = CharacterValues!.Class;
        Character.Race = CharacterValues.Race;
        Character.Gender = CharacterValues.Gender;
        Character.Portrait = CharacterValues.Portrait;
        GameModel.Players.Own.Changed();
        PlayerPrefHandling.SaveCurrentPlayer(GameModel, null);
    }
}
