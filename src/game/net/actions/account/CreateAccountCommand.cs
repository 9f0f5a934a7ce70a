/*
 * Sends the request for a new character and, on success, stores the cid on the device before the
 * follow-up command runs.
 */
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
        string name = character.Name;
        // Read before sending, so that the cid is stored for the world that was asked, even if the
        // current one has changed since.
        string world = GameModel.Server.CurrentServerDomain;
        Send(new AccountCreateRequest(name, password, mail, character.Gender, character.Race, character.Class,
            character.Portrait, recruitmentID, cid, language)
        {
            ResponseAction = response =>
            {
                if (response.Success) PlayerPrefHandling.SetPlayerCID(name, world, cid, savePrefs: true);
                ExecuteFollowCommand(response);
            },
            Ended = response =>
            {
                // A lost answer is null and fails the pattern just as a refusal does.
                if (response is not { Success: true }) OnFailure?.Invoke();
            },
        });
    }
}
