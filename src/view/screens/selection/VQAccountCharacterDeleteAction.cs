namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Has the account service delete a character.</summary>
/// <param name="verifierType">How the player proved to be the owner: "credentials", or a sign-on method.</param>
public sealed class VQAccountCharacterDeleteAction(string characterID, string verifierType, string credentials, string mail,
    Action? onCharacterDeleteSuccess, Action? onCharacterDeleteFailure)
    : AUIAction
{
    protected override void DoExecute() =>
        VQAccountRequest.DeleteCharacter(characterID, verifierType, credentials, mail, onCharacterDeleteSuccess, onCharacterDeleteFailure);
}
