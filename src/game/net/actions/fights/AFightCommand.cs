namespace KestroGames.Varnquist.Network.Actions;

/// <summary>
/// Starts a fight that the server decides. What it won waits until the replay has shown it: the follow-up opens the
/// replay, which releases the held messages when it closes. After a refusal or a lost answer they are released at once.
/// </summary>
public abstract class AFightCommand(ACommand<GameModel>? followCommand, Action<Response>? followAction = null, Action<Response>? failedFollowAction = null)
    : AGameAction(followCommand, followAction, failedFollowAction)
{
    protected static readonly IReadOnlyList<string> ResultMessages = ["ownplayersave", "resources", "achievement"];
    protected static readonly IReadOnlyList<string> ResultAndUnlockMessages = [.. ResultMessages, "unlockfeature"];

    protected virtual IReadOnlyList<string> HeldBack => ResultMessages;

    protected abstract ARequest CreateRequest();

    protected override void DoExecute()
    {
        var request = CreateRequest();
        if (ARequest.IsRequestInProgress(request.RequestName)) return;
        request.HeldBack = HeldBack;
        request.ResponseAction = OnResponse;
        request.Ended = OnEnded;
        request.Execute();
    }

    /// <summary>After a success, before the follow-ups.</summary>
    protected virtual void OnFought() { }

    /// <summary>Whatever became of the request.</summary>
    protected virtual void OnEnded(Response? response) { }

    void OnResponse(Response response)
    {
        if (!response.Success)
        {
            ExecuteFailedFollowAction(response);
            return;
        }
        OnFought();
        ExecuteFollowCommand(response);
        ExecuteFollowAction(response);
    }
}
