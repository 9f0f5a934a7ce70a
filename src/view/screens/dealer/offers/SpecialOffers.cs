namespace KestroGames.Varnquist.View.Components;

/// <summary>The packs. The dealer stands above the first; one whose pictures are missing is left out.</summary>
public sealed class SpecialOffers : AOfferList<SpecialOfferItem>
{
    public void Setup(IEnumerable<SpecialOffer> specialOffers, string currencyCode) =>
        Show([.. specialOffers.Where(offer => SpritesOf(offer) != null)],
            (SpecialOfferItem item, SpecialOffer offer, int place) => item.SetItemInfo(offer, currencyCode, SpritesOf(offer)!, showDealer: place == 0));

    static SpecialOfferSprites? SpritesOf(SpecialOffer offer) => OfferSprites.Find<SpecialOfferSprites>(offer.AssetBundleName);
}
