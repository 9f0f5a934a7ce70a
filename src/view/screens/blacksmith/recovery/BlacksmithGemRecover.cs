/*
 * Offers to take out the gem by either of two payments, and shows the materials that come back.
 * The button clicked decides the area the item is moved into: 0 the paid one, 1 the other.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Takes the gem out of an item. Its upgrades go too, and their materials come back.</summary>
public sealed class BlacksmithGemRecover : ABlacksmithFeature
{
    [Bound] BlacksmithYield yield = null!;
    [Bound] Image gemImage = null!;

    public override ItemEvaluationContext EvaluationContext => ItemEvaluationContext.BlacksmithRemoveGem;

    protected override ElementLayout SubmitButtonLayout => ElementLayout.Double;

    public override void Submit(ItemInfos item, int button) =>
        MoveTo(button == 0 ? DragDropArea.BlacksmithRemoveStonePaid : DragDropArea.BlacksmithRemoveStone, item);

    protected override void ShowState(Item? item)
    {
        ParentScreen.SubmitButtons.OfferBothWays("smith_gem_extraction", Blacksmith.RemoveGemMushroomPrice,
            item == null ? null : PriceCalculations.GetBlacksmithRemoveStonePricing(item));
        var returned = PriceCalculations.GetArcaneMetalSellPrice(item);
        yield.Show(item == null ? null : returned);
        // Without an item the price and the yield have been cleared above, and there is no socket
        // to draw or figure to record.
        if (item == null) return;
        SpriteProvider.SetGemSprite(gemImage, item.Socket);
        RecordPrediction(returned);
    }
}
