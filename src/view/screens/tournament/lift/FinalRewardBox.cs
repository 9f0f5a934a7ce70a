/*
 * Presents the final reward of a tournament that has ended. Show looks up the bracket of the
 * guild's rank and fills in the rewards and the text, or shows the noReward object if there is no
 * bracket. After that OnLateUpdate keeps the claim button, the countdown and the stars up to date.
 * Sending the claim is left to whoever uses ClaimButton.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Tells the guild's final rank and its last raids, shows what they have won, and offers it.</summary>
public sealed class FinalRewardBox : Component
{
    static readonly Dictionary<RewardType, string> medals = new()
    {
        [RewardType.HellevatorProfileBackgroundGold] = TextIcons.IconPortraitBgGold,
        [RewardType.HellevatorProfileBackgroundSilver] = TextIcons.IconPortraitBgSilver,
        [RewardType.HellevatorProfileBackgroundBronze] = TextIcons.IconPortraitBgBronze,
    };

    [Bound] SceneObject noReward = null!;
    [Bound] SceneObject prize = null!;
    [Bound] KestroText infoText = null!;
    [Bound] RewardGrid rewardList = null!;
    [Bound] LocaText claimInfoText = null!;
    [Bound] KestroButton claimRewardButton = null!;
    [Bound] List<Image> stars = [];

    public KestroButton ClaimButton => claimRewardButton;
    /// <summary>
    /// The claim state as it was at the last Show; it does not follow a later claim by itself.
    /// </summary>
    public bool ShowsClaimed { get; private set; }

    static GuildTournament Tournament => GameModelManager.CurrentGameModel.GuildTournament;

    public void Show()
    {
        var rewards = Tournament.GetBracketOfRank(Tournament.Rank)?.Rewards;
        Object.Active = true;
        prize.Active = rewards != null;
        noReward.Active = rewards == null;
        ShowsClaimed = Tournament.IsFinalRewardClaimed;
        // The texts and the list keep their old content here, and OnLateUpdate skips them too
        // while prize is inactive.
        if (rewards == null) return;
        rewardList.ShowRewards(rewards);
        // The first reward with an entry in medals decides; without one the paragraph about the
        // portrait is left out.
        string? medal = rewards.Select(reward => medals.GetValueOrDefault(reward.Type)).FirstOrDefault(icon => icon != null);
        string days = GuildTournament.PortraitRewardDuration.ToNumberString();
        // The localized text carries the gold icon, so for a silver background it is swapped for
        // the silver one.
        infoText.Text = LiftHelper.Paragraphs(
            LocaProvider.Localize("gt_end_dialog_text", Tournament.Rank.ToNumberString()),
            medal == null ? null : LocaProvider.Localize("gt_visual_reward", days).Replace(TextIcons.IconPortraitBgGold, medal),
            LocaProvider.Localize("gt_guild_fight_last", Tournament.GuildRaidFinalDayWins.ToNumberString()),
            LiftHelper.TellRaid(Tournament.GuildRaidFinalDayCharacterResult, Tournament.GuildRaidFinalDayHelltokensReceived,
                Tournament.GuildRaidFinalDayGoldReceived));
    }

    protected override void OnLateUpdate()
    {
        if (!prize.Active) return;
        claimRewardButton.Interactable = Tournament.CanClaimFinalReward;
        // A claimed reward comes first, then the time left to claim; if neither applies the line
        // is empty.
        claimInfoText.ShowAsItIs(Tournament.IsFinalRewardClaimed ? LocaProvider.Localize("gt_claimed_reward")
            : Tournament.CanClaimFinalReward ? LocaProvider.Localize("claimable_for", LiftHelper.Countdown(Tournament.SecondsLeftClaiming))
            : "");
        stars.AnimateStars(Time.Wave);
    }
}
