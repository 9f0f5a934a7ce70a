/*
 * Offers a socket by either of two payments; button 0 moves the item into the paid area, button 1
 * into the other.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Gives an item a socket for a gem.</summary>
public sealed class BlacksmithAddSocket : ABlacksmithFeature
{
    public override ItemEvaluationContext EvaluationContext => ItemEvaluationContext.BlacksmithAddSocket;

    protected override ElementLayout SubmitButtonLayout => ElementLayout.Double;

    public override void Submit(ItemInfos item, int button) =>
        MoveTo(button == 0 ? DragDropArea.BlacksmithAddSocketPaid : DragDropArea.BlacksmithAddSocket, item);

    protected override void ShowState(Item? item)
    {
        var price = PriceCalculations.GetBlacksmithAddingGemSocketPricing(item);
        // The price is worked out even for an empty anvil, but then null is offered and nothing
        // recorded.
        ParentScreen.SubmitButtons.OfferBothWays("smith_add_socket", Blacksmith.AddGemSocketMushroomPrice, item == null ? null : price);
        if (item != null) RecordPrediction(price);
    }
}
