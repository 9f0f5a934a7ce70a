/*
 * Shows the result of a boss fight in the circus from two sources: the percentage in Properties
 * picks the texts and lamps, while GameModel.Circus.BossReachedRewards supplies what was won.
 * OnOpenScreen fills the screen and then calls Count, whose tween drives ShowCount from 0 up to
 * the reached percentage. ShowCount lights the lamps on the way, and the won rewards fade in once
 * the counting time is over. Closing the screen empties BossReachedRewards, so they have to be
 * read while it opens.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>A strength tester: counts up the damage done to the boss, lights a lamp at each reward, and then shows what was won.</summary>
public sealed class CircusBossRewardScreen : AVQScreen<CircusBossRewardScreenProperties>
{
    const double HeaderTimeInterval = 0.1, RewardTimeInterval = 0.05, CountSeconds = 2, PlainCountSeconds = 3, FadeSeconds = 0.2;

    [Bound] Image backgroundImage = null!;
    [Bound] Image headerImage = null!;
    [Bound] KestroText reachedValueText = null!;
    [Bound] LocaText description = null!;
    [Bound] RewardGrid rewardList = null!;
    [Bound] SceneObject noRewardHint = null!;
    [Bound] LocaText firstLampText = null!;
    [Bound] List<CircusBossRewardEntry> circusBossRewardEntries = [];

    public override ScreenType Type => ScreenType.CircusBossReward;
    public override NavigationSection NavigationSection => NavigationSection.CircusBoss;
    public override ContentIdentifier[] PreloadList => [ContentIdentifierHelper.GetCircusRewardSprites(), Background];

    static IReadOnlyList<int> Thresholds => CircusHelper.BossPercentages;
    static ContentIdentifier Background => ContentIdentifierHelper.GetIdentifier(BackgroundType.CircusBoss, 0);
    static CircusRewardsSprites Sprites => ContentManager.GetContent<CircusRewardsSprites>(ContentIdentifierHelper.GetCircusRewardSprites())!;
    bool BossHasRewards => Properties.ReachedPercentage >= Thresholds[0];
    bool IsDefeated => Properties.ReachedPercentage >= Thresholds[^1];

    public override void OnOpenScreen()
    {
        // Count gives its sequence this screen as target, so a count left from an earlier opening
        // is found here and can't write to the same text and lamps as the new one.
        Tween.KillAll(this);
        backgroundImage.Sprite = ContentManager.GetContent<Sprite>(Background);
        headerImage.Sprite = Sprites.RewardHeader;
        description.TextID = IsDefeated ? "circus_boss_full_reward_text" : BossHasRewards ? "circus_boss_reward_text" : "circus_boss_no_reward_text";
        noRewardHint.Active = !BossHasRewards;
        firstLampText.SetValues(Thresholds[0].ToPercentString(signed: false));
        rewardList.TooltipSetAction = CircusHelper.SetRewardTooltip;
        rewardList.ShowRewards([.. GameModel.Circus.BossReachedRewards.Select(won => new Reward(won.Key, won.Value))]);
        // The ladder may be shorter than Thresholds; steps past its end get null as their reward.
        // The entries must not outnumber Thresholds, which is indexed by the same step.
        var ladder = CircusHelper.GetBossRewards(GameModel.Circus);
        foreach (var (step, entry) in circusBossRewardEntries.Index())
            entry.SetupReward(Sprites, step < ladder.Length ? ladder[step] : null, Thresholds[step], isLastReward: step == Thresholds.Count - 1);
        Count();
    }

    void Count()
    {
        ShowCount(0);
        double seconds = BossHasRewards ? CountSeconds : PlainCountSeconds;
        var sequence = new Sequence().SetTarget(this).Insert(HeaderTimeInterval, Tween.Int(() => 0, ShowCount, Properties.ReachedPercentage, seconds));
        // Needs ShowRewards to have run, since it reads which entries are active. The index counts
        // active entries alone, so hidden ones leave no gap: after a two-second count the third
        // reward starts at 0.1 + 2 + 0.05 * 2 = 2.2 seconds.
        foreach (var (index, entry) in rewardList.RewardEntries.Where(entry => entry.Object.Active).Index())
        {
            entry.Hide();
            double start = HeaderTimeInterval + seconds + RewardTimeInterval * index;
            foreach (var part in (Graphic[])[entry.Image, entry.AmountText]) sequence.Insert(start, part.AlphaTo(1, FadeSeconds).SetEase(Ease.InOutSine));
        }
    }

    void ShowCount(int percent)
    {
        reachedValueText.Text = percent.ToPercentString(signed: false);
        foreach (var (step, entry) in circusBossRewardEntries.Index())
        {
            // The tween may jump over a threshold between two calls, so all steps are compared
            // each time and IsLit keeps a lamp from being lit twice. At 45 percent the steps 15,
            // 20, 25, 30 and 40 are lit.
            if (entry.IsLit || percent < Thresholds[step]) continue;
            entry.UpdateState(Sprites, isLastReward: step == Thresholds.Count - 1);
            CircusHelper.PlaySound(percent < Thresholds[^1] ? "circus_director_reward" : "circus_director_reward_clown");
        }
    }

    protected override void OnReturn() => OnOkClicked();

    public void OnOkClicked()
    {
        // A defeated boss leads to the choice of the next way, any other result back to the ring.
        if (IsDefeated) new OpenCircusSelectionModeScreenCommand(CircusScreenState.Boss).Execute();
        else CircusHelper.OpenCircus(CircusScreenState.Boss);
    }

    public override void OnCloseScreen()
    {
        Tween.KillAll(this);
        GameModel.Circus.BossReachedRewards.Clear();
        Celebrations.AfterResult(GameModel, Properties.ShowLevelUpAfterwards);
    }
}
