namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Shows what the fight against the boss brought.</summary>
public sealed class OpenCircusBossRewardScreenCommand(int reachedDamagePercent, bool showLevelUpAfterwards) : AUIAction
{
    protected override void DoExecute() =>
        new OpenScreenAction<CircusBossRewardScreenProperties>(ScreenType.CircusBossReward, new(reachedDamagePercent, showLevelUpAfterwards)).Execute();
}
