namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Gives the character that is logged in to the account.</summary>
public sealed class VQAccountCharacterConnectAction(string uuID, int gameWorldID, Action? onCharacterConnectSuccess,
    Action? onCharacterConnectFailure) : AUIAction
{
    protected override void DoExecute()
    {
        var uncover = LoadingScreen.Cover();
        new VQAccountConnectCharacterRequest(uuID, gameWorldID)
        {
            Ended = response =>
            {
                uncover();
                if (response is { Success: true })
                {
                    onCharacterConnectSuccess?.Invoke();
                    return;
                }
                onCharacterConnectFailure?.Invoke();
                if (response != null) GameEntry.Tell(response);
                // Only the answer may be missing, or the player has left in the meantime: the account knows whether he joined.
                else VQAccountRequest.CharacterList(null, null);
            },
        }.Execute();
    }
}
