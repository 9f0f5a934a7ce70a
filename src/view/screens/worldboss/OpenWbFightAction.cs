/*
 * Opens the fight beside the ranking, or the end screen once the claim phase has begun.
 */
namespace KestroGames.Varnquist.View.UIActions;

public sealed class OpenWbFightAction() : AOpenWbRightScreenAction(ScreenType.WorldBossFight)
{
    protected override void DoExecute()
    {
        if (GameModel.WorldBoss.IsInClaimPhase) new OpenWbEndAction().Execute();
        else base.DoExecute();
    }
}
