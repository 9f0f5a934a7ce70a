namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Changes the own character's look.</summary>
/// <param name="uuID">The account that the character belongs to, if any.</param>
public sealed class SaveCharacterCommand(ICharacter character, string uuID = "", string characterID = "") : ACharacterSaveAction(character)
{
    protected override ARequest CreateRequest() => uuID == ""
        ? new PlayerSetFaceRequest(Character.Race, Character.Gender, Character.Portrait)
        : new VQAccountCharSetFaceRequest(Character.Race, Character.Gender, Character.Portrait, uuID, characterID);
}
