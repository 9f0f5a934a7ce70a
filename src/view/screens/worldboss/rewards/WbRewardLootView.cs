/*
 * Shows the loot in two parts, a count of items and a grid of the other rewards. Setup lays out
 * both unseen, and FadeIn returns a sequence that reveals them, which the caller plays or appends
 * to its own. Setup must run before FadeIn, which goes through the entries made there.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>What the chests held: the number of items, which lie in the backpack, and everything else.</summary>
public sealed class WbRewardLootView : Component
{
    const double FadeSeconds = 0.2, EntrySeconds = 0.1;

    [Bound] CanvasGroup itemLootRoot = null!;
    [Bound] Image itemLootIcon = null!;
    [Bound] KestroText itemLootAmount = null!;
    [Bound] RewardGrid resourcesRewardGrid = null!;

    /// <summary>Lays it out, not to be seen yet.</summary>
    public void Setup(IReadOnlyList<Reward> rewards, long items)
    {
        itemLootRoot.Object.Active = items > 0;
        itemLootRoot.Alpha = 0;
        itemLootIcon.Sprite = IconProvider.ItemReward;
        itemLootAmount.Text = items.ToNumberString();
        // Showing or hiding the item part can change the room for the grid, so the layout is
        // rebuilt before the grid is filled.
        Layout.Rebuild(Rect);
        // Set before ShowRewards, so that it is in place when the entries are made.
        resourcesRewardGrid.TooltipSetAction = SetRewardTooltip;
        resourcesRewardGrid.ShowRewards(rewards);
        foreach (var entry in resourcesRewardGrid.RewardEntries) entry.Hide();
    }

    public Sequence FadeIn()
    {
        var sequence = new Sequence().Insert(0, itemLootRoot.AlphaTo(1, FadeSeconds).SetEase(Ease.InOutSine));
        foreach (var (index, entry) in resourcesRewardGrid.RewardEntries.Index())
        {
            foreach (var part in (Graphic[])[entry.Image, entry.AmountText])
                sequence.Insert(index * EntrySeconds, part.AlphaTo(1, FadeSeconds).SetEase(Ease.InOutSine));
            // A tooltip wakes only when its entry has faded in: the third entry starts at 0.2
            // seconds and gets its tooltip at 0.4.
            sequence.Call(index * EntrySeconds + FadeSeconds, () => entry.Tooltip?.Enabled = true);
        }
        return sequence;
    }

    static void SetRewardTooltip(ToolTip toolTip, Reward reward)
    {
        RewardHelper.GetRewardTooltip(GameModelManager.CurrentGameModel, reward.Type, reward.Amount, out string text, RewardBoni.None);
        // Off at first, so that an entry still unseen shows no tooltip.
        toolTip.Enabled = false;
        toolTip.GetText = () => text;
    }
}
