/*
 * Presents the reward that the model holds as DailyRewardClaimed, which must be filled in before
 * the dialog opens. OnOpenScreen sets the titles, the chests and the reward list; once the screen
 * is open, a routine lets the rewards float up as text, one after another. The wording depends on
 * whether the last level was reached and on the screen that led here.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Celebrates the daily chests that have just been claimed.</summary>
public sealed class GuildTournamentDailyLevelUpScreen : ASpecialScreen
{
    const double FirstPause = 0.8, Pause = 0.4;
    const float RiseFactor = 14, PortraitRiseFactor = 21, FadeFactor = 2;

    [Bound] LocaText titleText = null!;
    [Bound] LocaText subTitleText = null!;
    [Bound] List<GuildTournamentDailyChest> chests = [];
    [Bound] RewardGrid rewardList = null!;

    public override ScreenType Type => ScreenType.GuildTournamentDailyLevelUpDialog;
    /// <summary>
    /// The chests use these sprites without a null check as soon as the screen opens.
    /// </summary>
    public override ContentIdentifier[] PreloadList => [ContentIdentifierHelper.GetGTDailyRewardSprites()];

    GuildTournamentDailyReward Claimed => GameModel.GuildTournament.DailyRewardClaimed;
    bool IsYesterdaysReward => Properties.SourceScreenType == ScreenType.GuildTournamentDailyDialog;

    public override void OnOpenScreen()
    {
        Celebrate();
        bool isAll = Claimed.EndLevel >= GameModel.GuildTournament.Chests;
        titleText.TextID = isAll ? "gt_daily_bar_max" : "reward_dialog_title";
        // Opened from the daily dialog, even a claim up to the last level gets the ordinary
        // subtitle.
        subTitleText.TextID = isAll && !IsYesterdaysReward ? "gt_daily_max_reward" : "gt_daily_level_up_text";
        GuildTournamentDailyChest.ShowAll(chests, Claimed);
        rewardList.ShowRewards(Claimed.ToRewardList());
        PlayJingle();
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        Run(ShowFloatingRewards());
    }

    protected override void OnReturn() => OnCloseClicked();

    /// <summary>Out of the chests, and gone before they reach the upper bar.</summary>
    IEnumerable<Wait> ShowFloatingRewards()
    {
        // With three rewards the texts start after about 0.8, 1.2 and 1.6 seconds.
        yield return Wait.RealSeconds(FirstPause);
        foreach (var reward in Claimed.ToRewardList())
        {
            SoundPlayer.LoadAndPlay("sounds/misc/sale");
            var text = FloatingTextManager.Create(particleSpawn, RewardHelper.GetLocalizedAmountText(reward));
            // Where Create returns null, both assignments are skipped, but the sound and the pause
            // remain.
            text?.MoveSpeedFactor = ScreenManager.IsPortrait ? PortraitRiseFactor : RiseFactor;
            text?.FadeSpeedFactor = FadeFactor;
            yield return Wait.RealSeconds(Pause);
        }
    }
}
