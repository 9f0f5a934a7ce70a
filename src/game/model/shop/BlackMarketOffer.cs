namespace KestroGames.Varnquist.Models;

/// <summary>One thing for a resource of the game, to be had once until the black market has new wares.</summary>
public sealed class BlackMarketOffer(IAPCatalogInfo.Article article, SpecialOfferRestriction restriction)
{
    /// <summary>The server time at which the offers were made.</summary>
    public static double LastUpdate { get; set; }

    /// <summary>From then until there are new ones.</summary>
    public static long SecondsUntilValidAgain { get; set; }

    public string ProductID => article.identifier;
    public string AssetBundleName => article.assetBundle;
    public string TitleLocaKey => article.localizeKeyTitle;
    public SpecialOfferRestriction Restriction => restriction;
    public OfferContent Cost { get; } = article.cost[0].ToOfferContent();
    public OfferContent Content { get; } = article.content[0].ToOfferContent();
    public bool Purchased { get; } = long.TryParse(article.validAgainInSeconds, CultureInfo.InvariantCulture, out long seconds) && seconds > 0;

    public static long GetTimeUntilRefresh(double estimatedServerTime) => (long)(LastUpdate - estimatedServerTime + SecondsUntilValidAgain);

    public bool IsBuyable(double estimatedServerTime) => !Purchased || GetTimeUntilRefresh(estimatedServerTime) < 1;

    static void Forget() => (LastUpdate, SecondsUntilValidAgain) = (0, 0);
}
