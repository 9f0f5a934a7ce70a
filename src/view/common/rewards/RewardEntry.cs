namespace KestroGames.Varnquist.View.Components;

/// <summary>One reward of a <see cref="RewardGrid"/>.</summary>
public sealed class RewardEntry : Component
{
    [Bound] Image image = null!;
    [Bound] KestroText amountText = null!;
    [Bound] KestroText? eventBonusText;
    [Bound] ToolTip? tooltip;

    public Image Image => image;
    public KestroText AmountText => amountText;
    public KestroText? EventBonusText => eventBonusText;
    public ToolTip? Tooltip => tooltip;
    public RectTransform RectTransform => Rect;

    /// <summary>Colours the amount, just written, when a running event raises it.</summary>
    public void TrySetEvents(RewardType rewardType, RewardBoni boniToApply)
    {
        bool isRaised = RewardHelper.TryGetEventColorAndMultiplier(rewardType, out var color, out string? multiplier, boniToApply);
        if (isRaised) amountText.Text = amountText.Text.Colorize(color);
        if (eventBonusText != null) eventBonusText.Text = isRaised ? $"({LocaProvider.Localize("event_bonus_incl", multiplier!)})" : "";
    }

    /// <summary>For screens that fade it in later.</summary>
    public void Hide()
    {
        foreach (var part in (Graphic?[])[image, amountText, eventBonusText])
            if (part != null) part.Color = part.Color.WithAlpha(0);
    }
}
