/*
 * Dresses the golden frame's pack and enables its button only if the player's mushrooms cover the
 * cost.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class FrameOfferItem : APackItem
{
    [Bound] Image banner = null!;

    public void SetItemInfo(SpecialOfferSprites sprites)
    {
        Dress(sprites, showDealer: true);
        // The finger comes first and the banner second. A shorter list gives null and does not
        // throw.
        finger.Sprite = sprites.AdditionalContent.ElementAtOrDefault(0);
        banner.Sprite = sprites.AdditionalContent.ElementAtOrDefault(1);
        buyButton.Interactable = GameModelManager.CurrentGameModel.Ressources.Mushrooms >= Costs.GoldFrameCost;
        priceLabel.Text = ResourceLocaHelper.ToMushroomCost(Costs.GoldFrameCost);
    }
}
