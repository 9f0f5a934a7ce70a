namespace KestroGames.Varnquist.View.Screens;

/// <summary>Opens the chests that the player's shots have earned.</summary>
public sealed class WbFightRewardDialog : AWbRewardDialog
{
    public override ScreenType Type => ScreenType.WorldBossFightReward;

    protected override bool IsDaily => false;
}
