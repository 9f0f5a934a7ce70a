/*
 * Plays a timed show of opening chests and then fades in their rewards, while the level at opening
 * is kept for later comparison. OnOpenScreen builds one sequence in which AddChests gives each
 * chest its own stretch of time and AddRewards starts after the last of them. OnCloseScreen ends
 * the show and releases the held messages, with IsHandingOver true during that loop. The close
 * command then compares levels to decide whether the notice board opens again.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Opens the claimed chests one after the other, and shows what they held.</summary>
public sealed class DailyTasksRewardScreen : AVQScreen<DailyTaskRewardScreenProperties>
{
    /// <summary>
    /// Seconds, except that RewardStep is the gap between two rewards. ChestSeconds matches the end
    /// of the last movement in RewardChest.AddOpening (1.05 + 0.15), so a longer opening there
    /// needs a larger value here.
    /// </summary>
    const double HeadingsAt = 0.1, FirstChestAt = 0.3, ChestSeconds = 1.2, RewardStep = 0.1, Fade = 0.2;
    const string PaperSound = "sounds/misc/paper_rustle", ChestSound = "sounds/expeditions/chest_open";

    static readonly float[] SingleChestPositionX = [0], DoubleChestPositionX = [-200, 200];
    static readonly float[] EventTripleChestPositionX = [-310, -10, 290], DefaultTripleChestPositionX = [-300, 0, 300];

    [Bound] LocaText titleText = null!;
    [Bound] LocaText rewardLabel = null!;
    [Bound] RewardGrid rewardGrid = null!;
    [Bound] List<RewardChest> chestRewardEntry = [];

    Sequence? sequence;
    long levelBefore;

    /// <summary>It has just closed, and what reaches the model now came out of its chests.</summary>
    public static bool IsHandingOver { get; private set; }

    public override ScreenType Type => ScreenType.DailyTasksReward;
    public override NavigationSection NavigationSection => NavigationSection.DailyTasks;
    public override ContentIdentifier[] PreloadList => [OpenChests, ContentIdentifierHelper.GetDailyTaskChestSprites()];

    /// <summary>A new level is celebrated first, and leads back itself.</summary>
    public override ACommand? AfterCloseClickedAction => new ExecuteActionAction(() =>
    {
        if (GameModel.Players.Own.Level == levelBefore) new OpenDailyTaskAction(PopupType.UserTriggered).Execute();
    });

    ContentIdentifier OpenChests => ContentIdentifierHelper.GetOpenChestSprites(Properties.Type);
    bool IsDaily => Properties.Type == ChestType.DailyChest;

    /// <summary>
    /// The length of the array also sets how many chests AddChests places. Zero or more than three
    /// chests throw.
    /// </summary>
    float[] ChestPositions => Properties.ChestsToOpen switch
    {
        1 => SingleChestPositionX,
        2 => DoubleChestPositionX,
        3 => IsDaily ? DefaultTripleChestPositionX : EventTripleChestPositionX,
        var count => throw new InvalidOperationException($"Unsupported number of chests: {count}"),
    };

    public override void OnOpenScreen()
    {
        // Taken before the held messages are released on closing, so that a level gained through
        // them shows as a difference.
        levelBefore = GameModel.Players.Own.Level;
        titleText.TextID = Properties.ChestsToOpen > 1 ? "chests_open" : "chest_open";
        sequence?.Kill();
        sequence = new Sequence().FadeIn(HeadingsAt, Fade, titleText, rewardLabel);
        AddChests(sequence);
        // With three chests the rewards begin at 0.3 + 3 * 1.2 = 3.9 seconds.
        AddRewards(sequence, FirstChestAt + ChestSeconds * Properties.ChestsToOpen);
    }

    /// <summary>However it is left, the held messages follow.</summary>
    public override void OnCloseScreen()
    {
        // Stops the steps still to come, such as chest sounds, when the player leaves early.
        sequence?.Kill();
        IsHandingOver = true;
        foreach (string type in ClaimDailyTaskRewardAction.HeldMessages)
            GameModel.PostponedResponses.RemovePostponedMessageType(type, handlePostponedMessages: true);
        IsHandingOver = false;
    }

    /// <summary>
    /// Going back takes the same way as the close button.
    /// </summary>
    protected override void OnReturn() => OnCloseClicked();

    protected override void OnUpdate()
    {
        base.OnUpdate();
        GlintHelper.UpdateGlint(MaterialProvider.Glint);
    }

    void AddChests(Sequence show)
    {
        var open = ContentManager.GetContent<SpriteArray>(OpenChests)!.Sprites;
        // Place activates only the chests in use, so those of an earlier, larger claim must be
        // hidden first.
        foreach (var chest in chestRewardEntry) chest.Object.Active = false;
        foreach (var (i, x) in ChestPositions.Index())
        {
            // Counts from zero across the whole bar: with FirstChest 1 and two chests, the sprites
            // 1 and 2 are taken, but the entries 0 and 1.
            int index = Properties.FirstChest + i;
            chestRewardEntry[i].Place(x, DailyTasksChestSprites.Closed(Properties.Type, index));
            chestRewardEntry[i].AddOpening(show, FirstChestAt + ChestSeconds * i, open[index], IsDaily && index == 0 ? PaperSound : ChestSound);
        }
    }

    void AddRewards(Sequence show, double at)
    {
        Reward[] rewards = [.. GameModel.DailyTasks.Rewards.Select(reward => new Reward(reward.Key, reward.Value))];
        rewardGrid.TooltipSetAction = Explain;
        rewardGrid.ShowRewards(rewards, RewardBoni.DailyQuest, showText: true);
        // The grid can hold more entries than there are rewards, so only the filled ones fade in,
        // each 0.1 seconds after the one before.
        foreach (var (i, entry) in rewardGrid.RewardEntries.Take(rewards.Length).Index())
            show.FadeIn(at + RewardStep * i, Fade, entry.Image, entry.AmountText, entry.EventBonusText);
    }

    void Explain(ToolTip toolTip, Reward reward)
    {
        RewardHelper.GetRewardTooltip(GameModel, reward.Type, reward.Amount, out string? text, IsDaily ? RewardBoni.DailyQuest : RewardBoni.None);
        toolTip.UseText = true;
        toolTip.GetText = () => text;
    }

    static void Forget() => IsHandingOver = false;
}
