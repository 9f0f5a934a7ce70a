namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Creates a character that belongs to the signed-in account.</summary>
/// <param name="uuID">The account.</param>
public sealed class VQAccountCharacterCreateAction(string uuID, ICharacter character, string language, Action? onCharacterCreateSuccess,
    Action? onCharacterCreateFailure) : AUIAction
{
    Func<bool> isWanted = null!;

    protected override void DoExecute()
    {
        isWanted = OpeningRequests.WatchWish();
        new VQAccountCheckStatusAction(fullAccountCheck: false, Create, () =>
        {
            EventBus.Instance.OnIsLoading(false, "");
            onCharacterCreateFailure?.Invoke();
        }).Execute();
    }

    void Create()
    {
        string cid = AppParameters.GetString("cid", "");
        string name = character.Name;
        string world = GameModel.Server.CurrentServerDomain;
        new VQAccountCreateCharacterRequest(uuID, name, character.Gender, character.Race, character.Class, character.Portrait, cid, language)
        {
            Ended = response =>
            {
                if (response is { Success: true }) OnCreated(name, world, cid);
                else if (response is { ErrorMessage: ErrorLocaHelper.VQA_MULTIPLE_CHARACTERS }) AskForNames(response);
                else OnRefused(response);
            },
        }.Execute();
    }

    /// <summary>Whoever plays another one by now finds him in the selection.</summary>
    void OnCreated(string name, string world, string cid)
    {
        // Only a character that is known has a place for its values. A newer list may have brought him already.
        var last = SsoManager.CurrentVQAccount.Characters.characters[^1];
        if (!PlayerPrefHandling.VQAccount.TryGetData(last.id, out _)) PlayerPrefHandling.VQAccount.AddNewRuntimeData(last);
        if (cid != "") PlayerPrefHandling.SetPlayerCID(name, world, cid, savePrefs: true);
        if (isWanted()) onCharacterCreateSuccess?.Invoke();
    }

    /// <summary>The refusal may name one whom the account does not know yet, as the answer to his creation is still under way.</summary>
    void AskForNames(Response response)
    {
        response.ErrorHandled = true;
        VQAccountRequest.CharacterList(Refuse, Refuse);

        void Refuse()
        {
            response.ErrorHandled = false;
            OnRefused(response);
        }
    }

    void OnRefused(Response? response)
    {
        if (!isWanted())
        {
            response?.ErrorHandled = true;
            return;
        }
        if (response is { ErrorMessage: not "" }) GameModel.Server.IsConnected = false;
        EventBus.Instance.OnIsLoading(false, "");
        onCharacterCreateFailure?.Invoke();
        if (response != null) GameEntry.Tell(response);
    }
}
