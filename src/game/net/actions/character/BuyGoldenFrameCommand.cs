namespace KestroGames.Varnquist.Network.Actions;

public sealed class BuyGoldenFrameCommand(Action? followAction) : AGameAction(followAction)
{
    protected override void DoExecute() => new PlayerGoldFrameBuyRequest
    {
        ResponseAction = response =>
        {
            if (response.Success) ExecuteFollowAction();
        },
    }.Execute();
}
