namespace KestroGames.Varnquist.View.Components;

/// <summary>One reward of a <see cref="RewardGrid"/>.</summary>
public sealed class RewardEntry : Component
{
    [Bound] Image image = null!;
    [Bound] KestroText amountText = null!;
    [Bound] KestroText? eventBonusText;
    [Bound] ToolTip? tooltip;

    /// <summary>Of an amount that nothing raises.</summary>
    Color? usualColor;

    public Image Image => image;
    public KestroText AmountText => amountText;
    public KestroText? EventBonusText => eventBonusText;
    public ToolTip? Tooltip => tooltip;
    public RectTransform RectTransform => Rect;

    /// <summary>Colours the amount when a running event raises it.</summary>
    public void TrySetEvents(RewardType rewardType, RewardBoni boniToApply)
    {
        bool isRaised = RewardHelper.TryGetEventColorAndMultiplier(rewardType, out var color, out var multiplier, boniToApply);
        usualColor ??= amountText.Color;
        amountText.Color = isRaised ? color : usualColor.Value;
        if (eventBonusText != null) eventBonusText.Text = isRaised ? $"({LocaProvider.Localize("event_bonus_incl", multiplier!)})" : "";
    }

    /// <summary>For screens that fade it in later.</summary>
    public void Hide()
    {
        foreach (var part in (Graphic?[])[image, amountText, eventBonusText])
            if (part != null) part.Color = part.Color.WithAlpha(0);
    }
}
