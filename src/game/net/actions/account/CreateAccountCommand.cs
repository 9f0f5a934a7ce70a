namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Creates a character. The follow-up logs it in.</summary>
public sealed class CreateAccountCommand(ICharacter character, string password, string mail, int recruitmentID, string language, ACommand<GameModel>? followCommand)
    : AGameAction(followCommand)
{
    protected override void DoExecute()
    {
        var cid = AppParameters.GetString("cid", "");
        new AccountCreateRequest(character.Name, password, mail, character.Gender, character.Race, character.Class, character.Portrait, recruitmentID, cid, language)
        {
            ResponseAction = response =>
            {
                if (response.Success) PlayerPrefHandling.SetPlayerCID(character.Name, GameModel.Server.CurrentServerDomain, cid, savePrefs: true);
                ExecuteFollowCommand(response);
            },
        }.Execute();
    }
}
