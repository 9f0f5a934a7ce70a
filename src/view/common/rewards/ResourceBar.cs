/*
 * Setting the maximum or either amount redraws the whole bar through UpdateBar, whose steps
 * subclasses can override one by one. The display settings do not redraw by themselves; they show
 * with the next update.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Shows how full a store is, and what would come on top.</summary>
public class ResourceBar : Component
{
    public enum BarType { Primary = 0, Secondary = 1 }

    [Bound] protected Image barFill = null!;
    [Bound] protected Image? secondaryBarFill;
    [Bound] protected KestroText amountText = null!;
    [Bound] protected ToolTip? tooltip;

    /// <summary>
    /// The initial 1 goes straight to the backing field, so it triggers no redraw.
    /// </summary>
    public long Max
    {
        get;
        set
        {
            field = value;
            UpdateBar();
        }
    } = 1;
    public long Amount
    {
        get;
        set
        {
            field = value;
            UpdateBar();
        }
    }
    public long SecondaryAmount
    {
        get;
        set
        {
            field = value;
            UpdateBar();
        }
    }

    /// <summary>Which amount stands on the bar.</summary>
    public BarType AmountTextDisplayOrigin { get; set; }
    public bool SetSecondaryFill { get; set; }
    public virtual bool CapAtMax => false;

    public long GetBarTypeAmount(BarType type) => type == BarType.Primary ? Amount : SecondaryAmount;
    public Image? GetBarType(BarType type) => type == BarType.Primary ? barFill : secondaryBarFill;

    public void UpdateBar()
    {
        // Amounts may be set before the text is bound. They are kept, and show with the first
        // update after that.
        if (amountText == null) return;
        UpdateFillImage(BarType.Primary);
        // The flag guards only the look of the second fill; its share is set below regardless.
        if (SetSecondaryFill) UpdateFillImage(BarType.Secondary);
        UpdateFillAmount(BarType.Primary);
        UpdateFillAmount(BarType.Secondary);
        amountText.Text = GetAmountText();
        SetToolTipText();
    }

    /// <summary>Changes how the fill looks.</summary>
    protected virtual void UpdateFillImage(BarType type) { }

    protected virtual void SetToolTipText()
    {
        if (tooltip == null) return;
        tooltip.UseText = true;
        tooltip.ToolTipTextID = $"{Amount.ToNumberString()} / {Max.ToNumberString()}";
    }

    protected virtual string GetAmountText() => GetBarTypeAmount(AmountTextDisplayOrigin).ToNumberString();

    protected virtual void UpdateFillAmount(BarType type)
    {
        // 50 of 200 gives 0.25, and 300 of 200 stops at 1. A maximum of zero or less shows a full
        // bar instead of dividing by it. The cast to double keeps the fraction that dividing whole
        // numbers would drop.
        if (GetBarType(type) is { } fill) fill.FillAmount = Max <= 0 ? 1 : (float)Math.Min((double)GetBarTypeAmount(type) / Max, 1);
    }
}
