namespace KestroGames.Varnquist.View.Screens;

/// <summary>Opens the chests that the giants of the last days have left.</summary>
public sealed class WbDailyRewardDialog : AWbRewardDialog
{
    [Bound] LocaText descriptionText = null!;

    public override ScreenType Type => ScreenType.WorldBossDailyReward;

    protected override bool IsDaily => true;

    public override void OnOpenScreen()
    {
        descriptionText.SetValues(GameModel.WorldBoss.ChestsBossParticipation.ToNumberString());
        base.OnOpenScreen();
    }
}
