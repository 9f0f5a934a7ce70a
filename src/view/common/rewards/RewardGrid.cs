/*
 * Both Show methods go through Fill, which reuses the entries there are, spawns missing ones from
 * the template, has a callback set each one up, hides the surplus, and then lays out and scrolls
 * to the top. Entries are never removed, so an entry's index is that of the reward it shows. Sizes
 * and spacing are read only during layout, so a change needs another Show or UpdateLayout.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Rewards in centred rows, which scroll when there are many.</summary>
public sealed class RewardGrid : Component
{
    const float Slack = 10;

    [Bound] RewardEntry rewardEntryTemplate = null!;
    [Bound] ScrollRect scrollRect = null!;

    readonly List<RewardEntry> rewardEntries = [];

    /// <summary>
    /// Has to be at least 1, since the layout divides by it.
    /// </summary>
    public int RewardsPerRow { get; set; } = 3;
    public Vector2 CellSize { get; set; } = new(200, 180);
    public Vector2 Spacing { get; set; } = new(25, 20);
    /// <summary>Above the first row, and below the last.</summary>
    public Vector2 TopBottomPadding { get; set; } = new(25, 0);
    public bool CanScroll { get; set; } = true;
    /// <summary>Few rewards stand in the middle instead of at the top.</summary>
    public bool Centred { get; set; }
    /// <summary>Fills the entries' tool tips; without it they have none.</summary>
    public Action<ToolTip, Reward>? TooltipSetAction { get; set; }

    /// <summary>All that were ever needed; those beyond the rewards shown are hidden.</summary>
    public IReadOnlyList<RewardEntry> RewardEntries => rewardEntries;
    public ScrollRect ScrollRect => scrollRect;
    public RectTransform RectTransform => Rect;

    /// <param name="boniToApply">What can raise these rewards.</param>
    /// <param name="showText">Names the event that does.</param>
    public void ShowRewards(IReadOnlyList<Reward>? rewards, RewardBoni boniToApply = RewardBoni.None, float scaleFactor = 1,
        bool showText = false) => Fill(rewards, showText, (entry, reward) =>
    {
        RewardHelper.SetupReward(reward.Type, reward.Amount, entry.Image, entry.AmountText, shortText: true, scaleFactor);
        if (entry.Tooltip != null)
        {
            entry.Tooltip.Enabled = TooltipSetAction != null;
            TooltipSetAction?.Invoke(entry.Tooltip, reward);
        }
        // Comes after SetupReward, because it wraps the amount text it finds in a colour; written
        // later, the amount would lose it.
        entry.TrySetEvents(reward.Type, boniToApply);
    });

    public void ShowItemRewards(IReadOnlyList<Item>? items, float scaleFactor = 1) => Fill(items, showBonusText: false, (entry, item) =>
    {
        RewardHelper.SetItemImage(item, entry.Image, scaleFactor);
        entry.AmountText.Text = "";
        if (entry.Tooltip != null) entry.Tooltip.Enabled = false;
    });

    public void ScaleRewards(float scaleValue)
    {
        // Reaches hidden entries too, but not those spawned afterwards.
        foreach (var entry in rewardEntries) entry.Rect.LocalScale = new(scaleValue);
    }

    public RewardEntry GetRewardEntry(int index) => rewardEntries[index];

    /// <summary>
    /// The two flags matter only for a new entry; a reused one keeps what it was spawned with. A
    /// new one goes to the end of the list, so the index may be at most the current count.
    /// </summary>
    public RewardEntry GetOrSpawnRewardEntry(int index, bool showBonusText, bool showAmountText)
    {
        if (index < rewardEntries.Count) return rewardEntries[index];
        var entry = Templates.Instantiate(rewardEntryTemplate, scrollRect.Content);
        // Hung from the top centre, so that in UpdateLayout x is 0 in the middle and y falls from
        // 0 downwards.
        entry.Rect.AnchorMin = entry.Rect.AnchorMax = entry.Rect.Pivot = new(0.5f, 1);
        entry.AmountText.Object.Active = showAmountText;
        if (entry.EventBonusText != null) entry.EventBonusText.Object.Active = showBonusText;
        rewardEntries.Add(entry);
        return entry;
    }

    public void UpdateLayout(int rewardAmount)
    {
        var step = CellSize + Spacing;
        // Rounds up: 7 rewards at 3 per row give (7 + 2) / 3 = 3 rows.
        int rows = (rewardAmount + RewardsPerRow - 1) / RewardsPerRow;
        // The last row needs no gap below it. With the default sizes 3 rows take 25 + 0 + 200 * 3
        // - 20 = 605.
        float height = TopBottomPadding.X + TopBottomPadding.Y + step.Y * rows - Spacing.Y;
        // Half of the free height goes above the rows; when they do not fit, nothing is added.
        float lowered = Centred ? Math.Max(0, (scrollRect.Viewport.Size.Y - height) / 2) : 0;
        scrollRect.Content.SetSize(1, height + lowered);
        for (int i = 0; i < rewardAmount; i++)
        {
            int row = i / RewardsPerRow;
            int inRow = Math.Min(RewardsPerRow, rewardAmount - row * RewardsPerRow);
            // Each row is centred by its own count: with a step of 225, three stand at -225, 0 and
            // 225, two at -112.5 and 112.5, and a single one at 0.
            rewardEntries[i].Rect.AnchoredPosition = new(step.X * (i % RewardsPerRow - (inRow - 1) / 2f), -TopBottomPadding.X - lowered - step.Y * row);
        }
    }

    public void UpdateCanScroll()
    {
        // Scrolling starts a little early, when the content is less than 10 short of the view.
        // With CanScroll off, the scroll view stays as it was.
        if (CanScroll) scrollRect.Enabled = scrollRect.Viewport.Size.Y < scrollRect.Content.Size.Y + Slack;
    }

    protected override void OnWake() => rewardEntryTemplate.Object.Active = false;

    void Fill<T>(IReadOnlyList<T>? rewards, bool showBonusText, Action<RewardEntry, T> setUp)
    {
        int count = rewards?.Count ?? 0;
        for (int i = 0; i < count; i++)
        {
            var entry = GetOrSpawnRewardEntry(i, showBonusText, showAmountText: true);
            setUp(entry, rewards![i]);
            entry.Object.Active = true;
        }
        for (int i = count; i < rewardEntries.Count; i++) rewardEntries[i].Object.Active = false;
        // Null only hides the entries and leaves layout and scroll position alone, while an empty
        // list is laid out.
        if (rewards == null) return;
        UpdateLayout(count);
        UpdateCanScroll();
        scrollRect.NormalizedPosition = new(0.5f, 1);
    }
}
