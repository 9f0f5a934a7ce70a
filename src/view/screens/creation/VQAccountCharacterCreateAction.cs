namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Creates a character that belongs to the signed-in account.</summary>
/// <param name="uuID">The account.</param>
public sealed class VQAccountCharacterCreateAction(string uuID, ICharacter character, string language, Action? onCharacterCreateSuccess,
    Action? onCharacterCreateFailure) : AUIAction
{
    protected override void DoExecute() => new VQAccountCheckStatusAction(fullAccountCheck: false, Create, () =>
    {
        EventBus.Instance.OnIsLoading(false, "");
        onCharacterCreateFailure?.Invoke();
    }).Execute();

    void Create()
    {
        string cid = AppParameters.GetString("cid", "");
        new VQAccountCreateCharacterRequest(uuID, character.Name, character.Gender, character.Race, character.Class, character.Portrait, cid, language)
        {
            Ended = response =>
            {
                if (response is { Success: true }) OnCreated(cid);
                else OnRefused(response);
            },
        }.Execute();
    }

    void OnCreated(string cid)
    {
        // Only a character that is known has a place for its values.
        PlayerPrefHandling.VQAccount.AddNewRuntimeData(SsoManager.CurrentVQAccount.Characters.characters[^1]);
        if (cid != "") PlayerPrefHandling.SetPlayerCID(character.Name, GameModel.Server.CurrentServerDomain, cid, savePrefs: true);
        onCharacterCreateSuccess?.Invoke();
    }

    void OnRefused(Response? response)
    {
        if (response is { ErrorMessage: not "" }) GameModel.Server.IsConnected = false;
        EventBus.Instance.OnIsLoading(false, "");
        onCharacterCreateFailure?.Invoke();
        if (response != null) GameEntry.Tell(response);
    }
}
