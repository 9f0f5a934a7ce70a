/*
 * Claims a waiting reward by its message ID.
 */
namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Takes a reward that waits in the inbox.</summary>
public sealed class PendingRewaredClaimAction(long messageID, Action? followAction) : AGameAction(followAction)
{
    protected override void DoExecute() => Send(new PendingRewardClaimRequest(messageID)
    {
        ResponseAction = response =>
        {
            // The follow action runs only for a granted claim; a refusal ends here and is left to
            // the common error handling.
            if (response.Success) ExecuteFollowAction();
        },
    });
}
