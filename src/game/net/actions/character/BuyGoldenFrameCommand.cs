/*
 * Asks the server for the golden frame and runs the follow-up action only if it agrees.
 */
namespace KestroGames.Varnquist.Network.Actions;

public sealed class BuyGoldenFrameCommand(Action? followAction) : AGameAction(followAction)
{
    protected override void DoExecute() => Send(new PlayerGoldFrameBuyRequest
    {
        ResponseAction = response =>
        {
            if (response.Success) ExecuteFollowAction();
        },
    });
}
