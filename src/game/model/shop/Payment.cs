namespace KestroGames.Varnquist.Models;

/// <summary>The dealer's catalog, and the offers that it makes together with the products of the device's store.</summary>
public sealed class Payment(GameModel root) : AModel<GameModel>(root)
{
    /// <summary>In place of a store's product: the offer is claimed for nothing.</summary>
    public const string SKU_FREE = "FREE";

    /// <summary>By the code of their currency.</summary>
    readonly Dictionary<string, PaymentInfo> paymentInfosByCountry = [];

    /// <summary>The last one that arrived in good order.</summary>
    public IAPCatalogInfo? IAPCatalog { get; set; }

    /// <summary>Those of an event first, then the starter packs.</summary>
    public List<SpecialOffer> SpecialOffers { get; } = [];
    public List<BlackMarketOffer> BlackMarketOffers { get; } = [];
    public TransactionObserver TransactionObserver { get; } = new();

    /// <summary>The store's products have been matched against the catalog.</summary>
    public bool HasPackages { get; set; }

    /// <summary>The next opening of the shop fetches the catalog again.</summary>
    public bool ForceCatalogUpdate { get; set; }

    /// <summary>The number of the newest starter pack that the character has seen.</summary>
    public int StarterPackSeen { get; set; }

    /// <summary>The number of the special offer that was last chosen for a purchase in the store.</summary>
    public int LastBoughStarterPack { get; set; }

    public static PaymentPackage? GetActiveStarterpack(IEnumerable<PaymentPackage> packages, string sku) =>
        packages.FirstOrDefault(package => package.ProductSKU == sku);

    public bool TryGetPaymentInfos(string countryCode, out IReadOnlyList<PaymentInfo> infos)
    {
        infos = paymentInfosByCountry.TryGetValue(countryCode, out var info) ? [info] : [];
        return infos.Count > 0;
    }

    public int BasicOfferBonusPercentage() => Math.Max(0, (int)Math.Round((IAPCatalog?.catalog.bonusFactor ?? 0) * 100) - 100);

    public int GetLastStarterPackID() => SpecialOffers.LastOrDefault()?.Id ?? 0;

    /// <summary>Makes all offers anew from the catalog.</summary>
    public void ParseMobilePackages(IEnumerable<StoreProduct> products)
    {
        ResetModel();
        if (IAPCatalog?.catalog is not { } catalog) return;
        foreach (var product in products) AddPackage(catalog, product);
        HasPackages = true;
        GetSpecialOffers(catalog);
        GetBlackMarketOffers(catalog);
    }

    public override void ResetModel()
    {
        paymentInfosByCountry.Clear();
        HasPackages = false;
        LastBoughStarterPack = 0;
    }

    void AddPackage(IAPCatalogInfo.Catalog catalog, StoreProduct product)
    {
        var article = catalog.categories.All(category => category.isSpecialOffer) ? null
            : Array.Find(catalog.articles, article => article.content.Length == 1 && article.sku == product.PlatformID);
        if (article == null)
        {
            Log.Info("PAYMENT: Could not find a catalog article for " + product.PlatformID);
            return;
        }
        string currency = product.CurrencyCode;
        if (!paymentInfosByCountry.TryGetValue(currency, out var info)) paymentInfosByCountry[currency] = info = new(currency);
        var mushrooms = article.content[0];
        info.AddPackage(new(product.Price, mushrooms.amount, mushrooms.amount + mushrooms.bonus, article.sku, article.identifier, product));
    }

    void GetSpecialOffers(IAPCatalogInfo.Catalog catalog)
    {
        SpecialOffers.Clear();
        var listed =
            from category in catalog.categories
            where category.isSpecialOffer
            from identifier in category.articleList
            from article in catalog.articles
            where article.identifier == identifier
            select (category, article);
        foreach (var (category, article) in listed)
            SpecialOffers.Insert(category.identifier == IAPCatalogInfo.StarterpacksCategoryID ? SpecialOffers.Count : 0,
                new(article, GetRestriction(article, category)));
    }

    void GetBlackMarketOffers(IAPCatalogInfo.Catalog catalog)
    {
        BlackMarketOffers.Clear();
        var markets = Array.FindAll(catalog.categories, category => category.payByResource);
        BlackMarketOffer.LastUpdate = Root.Server.EstimatedServerTime;
        if (markets.Length > 0) BlackMarketOffer.SecondsUntilValidAgain = markets[^1].refreshAtInSeconds;
        foreach (var article in catalog.articles)
        {
            if (Array.FindLast(markets, market => market.articleList.Contains(article.identifier)) is not { } category) continue;
            if (article.content.Length > 0 && article.cost.Length > 0) BlackMarketOffers.Add(new(article, GetRestriction(article, category)));
            else Log.Error("Black market article has either no content or no costs and is therefore not shown.");
        }
    }

    SpecialOfferRestriction GetRestriction(IAPCatalogInfo.Article article, IAPCatalogInfo.Category category) =>
        category.ruleset.Any(rule => rule.type == IAPCatalogInfo.RulesetEvent) ? new(SpecialOfferRestrictionType.Time, Root.Tavern.SpecialEnd)
            : article.ruleset.Select(SpecialOfferRestriction.Read).FirstOrDefault(restriction => restriction.Type != SpecialOfferRestrictionType.None);
}
