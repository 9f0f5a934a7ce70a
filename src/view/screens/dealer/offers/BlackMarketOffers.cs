/*
 * Shows the black market and keeps it current. Setup fills the items and OnResourcesChanged
 * colours them. OnUpdate runs the countdown on the server's estimated time, recolours the items
 * when it runs out, and reopens the dealer if new offers are overdue.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The offers for resources. Counts down to the next ones, and fetches them when they are overdue.</summary>
public sealed class BlackMarketOffers : AOfferList<BlackMarketOfferItem>
{
    /// <summary>
    /// Serves both as the delay before the first fetch and as the least time between two.
    /// </summary>
    const int OverdueSeconds = 60;

    [Bound] LocaText refreshInformation = null!;

    /// <summary>
    /// Negative infinity lets the first overdue fetch through without a wait.
    /// </summary>
    double lastShopRefresh = double.NegativeInfinity;
    long? shownSeconds;

    static GameModel Model => GameModelManager.CurrentGameModel;

    public void Setup(IReadOnlyList<BlackMarketOffer> offers)
    {
        shownSeconds = null;
        Show(offers, (item, offer, _) => item.SetItemInfo(offer, OfferSprites.Get<BlackmarketSprites>(offer.AssetBundleName)));
        OnResourcesChanged();
    }

    public void OnResourcesChanged()
    {
        foreach (var item in ShownItems) item.SetSoldOutState(item.Offer.IsBuyable(Model.Server.EstimatedServerTime), Model.Ressources);
    }

    protected override void OnUpdate()
    {
        long left = BlackMarketOffer.GetTimeUntilRefresh(Model.Server.EstimatedServerTime);
        if (left == shownSeconds) return;
        // True only on the step from 1 or more to below 1, so the items are recoloured once per
        // countdown.
        if (left < 1 && shownSeconds >= 1) OnResourcesChanged();
        shownSeconds = left;
        refreshInformation.SetValues(TimeLocaHelper.LocalizeDuration(Math.Max(0, left), showReadyText: true));
        // At -60 nothing is fetched yet, at -61 it is.
        if (left >= -OverdueSeconds || Time.Real - lastShopRefresh <= OverdueSeconds) return;
        lastShopRefresh = Time.Real;
        Model.Payment.ForceCatalogUpdate = true;
        new OpenDealerCommand().Execute();
    }
}
