namespace KestroGames.Varnquist.View.UIActions;

/// <summary>
/// Sends a change that a character's password has to prove. A password with letters beyond ASCII is tried in both of its forms, and a login
/// count that the world finds too low is taken anew, once.
/// </summary>
/// <param name="createRequest">Gets the password's hash and the login count.</param>
/// <param name="onEnded">Gets none where no answer came.</param>
sealed class ChangeCharacterCredentialsAction(string playerName, string server, string password, Func<string, int, ARequest> createRequest,
    Action<Response?> onEnded) : AUIAction
{
    bool hasRecounted;

    long CurrentLoginCount => 1 + (GameModel.Server is { IsConnected: true } world && world.CurrentServerDomain == server
        && GameModel.Players.Own.Name == playerName
        ? world.LoginCount : PlayerPrefHandling.GetPlayerLoginCount(playerName, server, 0));

    protected override void DoExecute() => Send(CurrentLoginCount, attempt: 0);

    void Send(long count, int attempt)
    {
        string[] hashes = RequestHelper.GetPossibleHashes(password, count);
        var request = createRequest(hashes[attempt], (int)count);
        request.Ended = response =>
        {
            bool isOutdated = !hasRecounted && response?.ErrorMessage.Replace('_', ' ') == "login count to low";
            if (response is not { Success: false } || (!isOutdated && attempt == hashes.Length - 1))
            {
                onEnded(response);
                return;
            }
            response.ErrorHandled = true;
            hasRecounted |= isOutdated;
            if (isOutdated) Send(Math.Max(CurrentLoginCount, GameModel.Server.LoginCount + 1), attempt: 0);
            else Send(count, attempt + 1);
        };
        request.Execute();
    }
}
