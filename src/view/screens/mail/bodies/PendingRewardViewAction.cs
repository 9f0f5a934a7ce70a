namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Fetches what a reward holds, and goes on whatever the answer. What the last one held is forgotten first.</summary>
public sealed class PendingRewardViewAction(long messageID, ACommand followCommand) : AUIAction
{
    protected override void DoExecute()
    {
        GameModel.PendingRewards.ResetModel();
        new PendingRewardViewRequest(messageID) { Ended = OnEnded }.Execute();
    }

    /// <summary>The late answer for another reward may have come in between.</summary>
    void OnEnded(Response? response)
    {
        if (response is not { Success: true }) GameModel.PendingRewards.ResetModel();
        followCommand.Execute();
    }
}
