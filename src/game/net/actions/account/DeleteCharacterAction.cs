namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Deletes a character at the server. A guest's own mail and password are taken from the device.</summary>
public sealed class DeleteCharacterAction(
    string mail, string password, PlayerData player, Action? onDeleteCharacterSuccess, Action<Response>? onDeleteCharacterFailure) : AGameAction
{
    /// <summary>What the world calls the character, if not as the device does.</summary>
    public string? Name { get; init; }

    protected override void DoExecute()
    {
        var (usedMail, usedPassword) = !player.Unsaved ? (mail, password)
            : (PlayerPrefHandling.Local.GetPlayerTempMail(player.Name, player.Server, ""),
                PlayerPrefHandling.Local.GetPlayerPassword(player.Name, player.Server, ""));
        Send(GameModel.Server.CurrentServerDomain, usedMail, new(RequestHelper.GetPossibleHashes(usedPassword, GameModel.Server.LoginCount)));
        EventBus.Instance.OnIsLoading(true, "");
    }

    /// <param name="world">In another, somebody else may have the name.</param>
    void Send(string world, string usedMail, Queue<string> hashes)
    {
        string hash = hashes.Dequeue();
        var request = new AccountDeleteRequest(Name ?? player.Name, hash, (int)GameModel.Server.LoginCount, usedMail);
        request.Ended = response =>
        {
            if (response is { Success: false } && hashes.Count > 0 && world == GameModel.Server.CurrentServerDomain)
            {
                response.ErrorHandled = true;
                Send(world, usedMail, hashes);
            }
            else Finish(response ?? Response.CreateErrorResponse(ErrorHandling.ERROR_SERVER_NOT_AVAILABLE, ""));
        };
        request.Execute();
    }

    void Finish(Response response)
    {
        EventBus.Instance.OnIsLoading(false, "");
        if (response.Success) onDeleteCharacterSuccess?.Invoke();
        else onDeleteCharacterFailure?.Invoke(response);
        Ended?.Invoke(response);
    }
}
