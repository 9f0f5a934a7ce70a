namespace KestroGames.Varnquist.Network.Actions;

/// <summary>
/// Starts a fight that the server decides. What it won waits until the replay has shown it: the follow-up opens the
/// replay, which releases the held messages when it closes. After a lost answer all are released at once, after a
/// refusal those of the character; an achievement goes on waiting for the next replay. What the caller holds back
/// itself it also has to release.
/// </summary>
public abstract class AFightCommand(ACommand<GameModel>? followCommand, Action<Response>? followAction = null, Action<Response>? failedFollowAction = null)
    : AGameAction(followCommand, followAction, failedFollowAction)
{
    protected static readonly IReadOnlyList<string> ResultMessages = ["ownplayersave", "resources", "achievement"];
    protected static readonly IReadOnlyList<string> ResultAndUnlockMessages = [.. ResultMessages, "unlockfeature"];

    protected virtual IReadOnlyList<string> HeldBack => ResultMessages;

    protected virtual IReadOnlyList<string> ReleasedByRefusal => ["ownplayersave", "resources"];
    protected abstract ARequest CreateRequest();

    protected override void DoExecute()
    {
        var request = CreateRequest();
        if (ARequest.IsRequestInProgress(request.RequestName)) return;
        request.HeldBack = HeldBack;
        request.ReleasedByRefusal = ReleasedByRefusal;
        request.ResponseAction = OnResponse;
        // After a logout nothing goes on.
        request.Ended = response =>
        {
            if (request.IsIgnored) return;
            if (response is { Success: false }) ExecuteFailedFollowAction(response);
            OnEnded(response);
        };
        Send(request);
    }

    /// <summary>After a success, before the follow-ups.</summary>
    protected virtual void OnFought() { }

    /// <summary>Whatever became of the request.</summary>
    protected virtual void OnEnded(Response? response) { }

    void OnResponse(Response response)
    {
        if (!response.Success) return;
        // An answer without a fight must not show the last one again.
        if (GameModel.Battles.CurrentBattleID != response.InstanceID) GameModel.Battles.CurrentBattleID = 0;
        OnFought();
        ExecuteFollowCommand(response);
        ExecuteFollowAction(response);
    }
}
