/*
 * Switches between two displays that share the same place: a progress bar for the artists and a
 * row of rewards for the boss. Show activates one, hides the other and fills only the visible one.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The bill above the ring: the steps of the artists' round, or the rewards of the director.</summary>
public sealed class CircusPlaybill : Component
{
    [Bound] SceneObject progressBar = null!;
    [Bound] List<ProgressBarRewardEntry> progressBarRewardEntries = [];
    [Bound] SceneObject bossRewardContainer = null!;
    [Bound] List<Image> bossRewardImage = [];
    [Bound] List<ToolTip> bossRewardTooltip = [];
    [Bound] List<KestroText> bossRewardPercentages = [];

    public void Show(Circus circus, bool isBoss)
    {
        progressBar.Active = !isBoss;
        bossRewardContainer.Active = isBoss;
        // Without an artist the rank becomes 0, which marks no step as current or completed.
        if (isBoss) ShowBossRewards(CircusHelper.GetBossRewards(circus));
        else ShowSteps(circus.CurrentCircusTrashEnemy?.EnemyCurrentRank ?? 0, circus.CircusTrashGoldenTickets);
    }

    void ShowSteps(int rank, List<bool> goldenTickets)
    {
        // Ranks count from 1: at rank 3 the indices 0 and 1 are completed and index 2 is current.
        // The rank -1 of a finished round marks none.
        foreach (var (index, entry) in progressBarRewardEntries.Index())
            entry.UpdateRewardEntry(index + 1, rank == index + 1, isCompleted: index < rank - 1, goldenTickets.ElementAtOrDefault(index));
    }

    /// <summary>What the last one holds stays in its chest.</summary>
    void ShowBossRewards(Reward[] rewards)
    {
        var chest = ContentManager.GetContent<CircusRewardsSprites>(ContentIdentifierHelper.GetCircusRewardSprites())?.RewardChestClosed;
        // Runs over the percentages, so the three bound lists need an element for each of them,
        // even if fewer rewards were sent. With five rewards, steps 0 to 4 show their icons, 5 and
        // 6 hide theirs and 7 shows the chest.
        foreach (var (step, percent) in CircusHelper.BossPercentages.Index())
        {
            bool isChest = step == CircusHelper.BossPercentages.Count - 1;
            // Declared inside the loop, so each tooltip keeps its own text.
            string tip = LocaProvider.Localize("circus_boss_reward_tooltip", percent.ToNumberString());
            bossRewardPercentages[step].Text = percent.ToPercentString(signed: false);
            bossRewardImage[step].Object.Active = isChest || step < rewards.Length;
            if (isChest) bossRewardImage[step].Sprite = chest;
            else if (step < rewards.Length)
            {
                RewardHelper.SetRewardIcon(rewards[step], bossRewardImage[step]);
                tip += "\n" + RewardHelper.GetLocalizedAmountText(rewards[step]);
            }
            bossRewardTooltip[step].GetText = () => tip;
        }
    }
}
