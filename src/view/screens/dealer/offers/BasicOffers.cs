/*
 * Fills the section with one item for each package, through the inherited Show, with the same
 * currency, bonus and sprites for all.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The mushroom packages.</summary>
public sealed class BasicOffers : AOfferList<BasicOfferItem>
{
    public void Setup(IReadOnlyList<PaymentPackage> packages, string currencyCode, int bonusPercentage) =>
        Show(packages, (item, package, _) => item.SetItemInfo(package, currencyCode, bonusPercentage, OfferSprites.Get<BasicOfferSprites>()));
}
