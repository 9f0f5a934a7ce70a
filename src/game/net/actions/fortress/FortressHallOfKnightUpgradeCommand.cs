/*
 * Asks for the next Hall of Knights upgrade when the own fortress allows it.
 */
namespace KestroGames.Varnquist.Network.Actions;

public sealed class FortressHallOfKnightUpgradeCommand(Action? onUpgradedAction) : AGameAction(onUpgradedAction)
{
    public override bool CanExecute => base.CanExecute && GameModel.Fortresses.Own.CanUpgradeHallOfKnights;

    protected override void DoExecute() => Send(new FortressGroupBonusUpgradeRequest { ResponseAction = OnAnswer });

    void OnAnswer(Response response)
    {
        // A refused upgrade must not run the callback, which stands for a completed one.
        if (response.Success) ExecuteFollowAction();
    }
}
