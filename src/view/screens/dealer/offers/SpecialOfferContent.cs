/*
 * Shows one thing from a pack with its icon, amount, glow and tooltip. A click on it raises
 * Clicked, which SpecialOfferItem connects to the pack's own click handler, so the pack's button
 * decides whether it counts.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>One of the things in a pack.</summary>
public sealed class SpecialOfferContent : AOfferItem, IClick
{
    /// <summary>Neighbours pulse one after the other.</summary>
    const float PhasePerPlace = 0.25f;

    [Bound] CenterIconText centerIconText = null!;
    [Bound] KestroText noBonusPayoutLabel = null!;
    [Bound] Image glowImage = null!;
    [Bound] ImageGlow glow = null!;
    [Bound] ToolTip tooltip = null!;

    protected override float AdditionalHoverScale => 0.03f;

    /// <param name="payoutNoSale">Of mushrooms with a bonus: how many they would be without it.</param>
    public void Setup(OfferContent content, int? payoutNoSale, Color glowColor, int place)
    {
        var (type, amount) = content;
        var icons = OfferSprites.Get<SpecialOfferIcons>();
        background.Sprite = icons.ContentBackground;
        itemImage.Sprite = icons.GetIcon(type, amount);
        glowImage.Color = glowColor;
        // Places 0, 1 and 2 get offsets of 0, 0.25 and 0.5.
        glow.PhaseOffset = place * PhasePerPlace;
        // A frame's amount is its type and not a count, so the label gets 1. The icon and the
        // tooltip still need the type.
        IAPIconHelper.SetSpecialOfferContentLabel(type, type == OfferContentType.Frame ? 1 : amount, centerIconText);
        tooltip.GetText = () => IAPLocaHelper.GetOfferContentTooltip(type, amount);
        noBonusPayoutLabel.Object.Active = payoutNoSale != null;
        noBonusPayoutLabel.Text = payoutNoSale?.ToNumberString() ?? "";
    }

    public void OnPointerClick(PointerEvent e) => OnOfferClicked();
}
