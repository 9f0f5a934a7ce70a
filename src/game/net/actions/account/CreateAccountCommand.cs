namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Creates a character. The follow-up logs it in.</summary>
public sealed class CreateAccountCommand(ICharacter character, string password, string mail, int recruitmentID,
    string language, ACommand<GameModel>? followCommand)
    : AGameAction(followCommand)
{
    /// <summary>After a refusal, and when the answer got lost.</summary>
    public Action? OnFailure { get; init; }

    protected override void DoExecute()
    {
        string cid = AppParameters.GetString("cid", "");
        Send(new AccountCreateRequest(character.Name, password, mail, character.Gender, character.Race, character.Class,
            character.Portrait, recruitmentID, cid, language)
        {
            ResponseAction = response =>
            {
                if (response.Success) PlayerPrefHandling.SetPlayerCID(character.Name, GameModel.Server.CurrentServerDomain, cid, savePrefs: true);
                ExecuteFollowCommand(response);
            },
            Ended = response =>
            {
                if (response is not { Success: true }) OnFailure?.Invoke();
            },
        });
    }
}
