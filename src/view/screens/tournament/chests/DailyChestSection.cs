/*
 * Shows the group's daily points as progress towards the next chest, with the claimable chests and
 * the button that claims them. Show copies the model into the widgets, so it has to be called
 * again when the model changes; the tooltips of the bar and the next reward read the model each
 * time they are asked. A successful claim opens the level-up dialog.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The day's chests: a cart brings the next one along the bar, and those that have arrived wait to be claimed.</summary>
public sealed class DailyChestSection : Component
{
    [Bound] ProgressBar progressBar = null!;
    [Bound] ToolTip dailyBarTooltip = null!;
    [Bound] KestroText dailyPointsText = null!;
    [Bound] RectTransform cart = null!;
    [Bound] Image rewardImage = null!;
    [Bound] List<GuildTournamentDailyChest> chests = [];
    [Bound] KestroButton claimDailyRewardButton = null!;

    /// <summary>The share of the bar that the cart keeps clear of at both ends.</summary>
    public float CartMargin { get; set; } = 0.05f;

    static GuildTournament Tournament => GameModelManager.CurrentGameModel.GuildTournament;

    public void Show()
    {
        bool isMaxReached = Math.Max(Tournament.ClaimedDailyRewardLevel, Tournament.DailyRewardLevel) >= Tournament.Chests;
        long step = Tournament.PointsNextDailyReward - Tournament.PointsDailyReward;
        // Measured between the last threshold and the next: with 100, 300 and 150 points collected
        // it is 50 / 200 = 0.25. A step of 0 would divide by zero, so it counts as no progress; at
        // the maximum the bar is empty too.
        float progress = isMaxReached || step <= 0 ? 0 : Math.Clamp((float)(Tournament.DailyGroupPoints - Tournament.PointsDailyReward) / step, 0, 1);
        progressBar.Value = progress;
        dailyPointsText.Text = isMaxReached ? LocaProvider.Localize("gt_daily_bar_max") : Tournament.DailyGroupPoints.ToNumberString();
        cart.Object.Active = !isMaxReached && Tournament.IsActive;
        // With the default margin the cart stands at 0.05 for progress 0 and at 0.95 for progress
        // 1.
        cart.AnchorMin = cart.AnchorMax = new(Math.Clamp(progress, CartMargin, 1 - CartMargin), 1);
        rewardImage.Sprite = GTDailyRewardSprites.Loaded.GetDailyRewardSprite(Tournament.GetChestType(Tournament.DailyRewardNextLevel));
        dailyBarTooltip.GetText = GetDailyBarTooltip;
        rewardImage.Get<ToolTip>()!.GetText = GetNextRewardTooltip;
        // The place in the list is the chest type, so the order of the bound chests matters.
        foreach (var (type, chest) in chests.Index()) chest.Setup(type, Tournament.DailyReward.GetChestCount(type));
        claimDailyRewardButton.Interactable = Tournament.CanClaimDailyReward;
    }

    static string GetDailyBarTooltip()
    {
        // Takes the higher level, so that the goal is never one for a level below
        // DailyRewardLevel.
        long needed = Tournament.GetPointsRequiredForDailyReward(Math.Max(Tournament.DailyRewardNextLevel, Tournament.DailyRewardLevel));
        return LocaProvider.Localize("gt_daily_points_today", Tournament.DailyGroupPoints.ToNumberString(), needed.ToNumberString()).MakeWhite();
    }

    static string GetNextRewardTooltip()
    {
        string chest = LocaProvider.Localize(GuildTournamentDailyChest.GetNameLocaKey(Tournament.GetChestType(Tournament.DailyRewardNextLevel)));
        var contents = Tournament.DailyRewardNext.ToRewardList().Select(RewardHelper.GetLocalizedAmountText);
        return "<line-height=125%>" + string.Join('\n', contents.Prepend($"{LocaProvider.Localize("gt_daily_next_reward")} {chest}".MakeWhite()));
    }

    public void OnClaimDailyRewardClicked() => claimDailyRewardButton.Send(new GroupTournamentClaimDailyRequest(), response =>
    {
        if (response is not { Success: true }) return;
        new OpenDialogAction<SpecialScreenProperties>(ScreenType.GuildTournamentDailyLevelUpDialog, SpecialScreenProperties.Properties, PopupType.Automatic)
            .Execute();
    });
}
