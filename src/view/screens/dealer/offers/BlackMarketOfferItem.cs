/*
 * Shows one black market offer in two steps. SetItemInfo stores the offer and fills in what does
 * not change, and SetSoldOutState then colours it by stock and resources. The second step reads
 * the stored offer, so it must come later, but it can be repeated alone.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>An offer for a resource. It takes no clicks while it is sold out or too dear.</summary>
public sealed class BlackMarketOfferItem : AOfferItem
{
    static readonly Color SoldOutColor = new(0.565f, 0.565f, 0.565f);

    [Bound] CenterIconText payoutLabel = null!;
    [Bound] CenterIconText priceLabel = null!;
    [Bound] LocaText soldOutLabel = null!;
    [Bound] CanvasGroup canvasGroup = null!;

    public BlackMarketOffer Offer { get; private set; } = null!;

    public void SetItemInfo(BlackMarketOffer offer, BlackmarketSprites offerSprites)
    {
        Offer = offer;
        itemImage.Sprite = offerSprites.GetOfferIcon(offer.Content.Type, offer.Content.Amount);
        IAPIconHelper.SetSpecialOfferContentLabel(offer.Content.Type, offer.Content.Amount, payoutLabel);
        IAPIconHelper.SetSpecialOfferContentLabel(offer.Cost.Type, offer.Cost.Amount, priceLabel);
    }

    public void SetSoldOutState(bool available, Resources resources)
    {
        // Sold out counts as not affordable, which leaves three looks: grey without a price,
        // normal picture with a red price, or fully active. The last two lines therefore need only
        // this flag.
        bool affordable = available && IAPLocaHelper.HasEnoughResources(Offer.Cost, resources);
        var sprites = OfferSprites.Get<BasicOfferSprites>();
        priceLabel.SetTextColor(affordable ? Color.White : ColorProvider.FontColors.RedLight);
        payoutLabel.SetColor(background.Color = itemImage.Color = available ? Color.White : SoldOutColor);
        priceLabel.Object.Active = available;
        soldOutLabel.Object.Active = !available;
        background.Sprite = affordable ? sprites.BasicOfferBackground : sprites.BasicOfferBackgroundInactive;
        canvasGroup.BlocksPointer = affordable;
    }
}
