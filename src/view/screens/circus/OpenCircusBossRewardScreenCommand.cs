namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Shows what the fight against the boss brought.</summary>
public sealed class OpenCircusBossRewardScreenCommand(long damageValue, bool showLevelUpAfterwards) : AUIAction
{
    protected override void DoExecute()
    {
        _ = (damageValue, showLevelUpAfterwards); // shell
        Features.Return(NavigationSection.Circus);
    }
}
