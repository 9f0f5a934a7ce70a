namespace KestroGames.Varnquist.Models;

/// <summary>A starter pack or the pack of an event: several things, for the price of a package or for nothing.</summary>
public sealed class SpecialOffer
{
    /// <summary>The catalog's number of the silver frame.</summary>
    public const int SilverFrameAmount = 13;

    /// <summary>The numbers of the events' packs begin here.</summary>
    public const int FirstEventID = 8;

    const string ItemMark = "_item_";

    /// <summary>Of each event: the number of its first pack, and how many it has.</summary>
    static readonly Dictionary<string, (int First, int Count)> eventIDs = new()
    {
        ["beseeledmain"] = (9, 4), ["birthday"] = (9, 4), ["blackfriday"] = (9, 4), ["updatesale"] = (9, 4), ["christmas"] = (9, 4), ["autumnsale"] = (9, 4),
        ["summersale"] = (8, 5), ["wintersale"] = (8, 5), ["pentecost"] = (10, 1), ["newyear"] = (12, 1),
    };

    public SpecialOffer(IAPCatalogInfo.Article article, SpecialOfferRestriction restriction)
    {
        Id = GetOldID(article.identifier);
        ProductID = article.identifier;
        ProductSKU = article.sku;
        TitleLocaKey = article.localizeKeyTitle;
        AssetBundleName = article.assetBundle;
        Restriction = restriction;
        foreach (var entry in article.content)
        {
            var content = entry.ToOfferContent();
            if (content.Type == OfferContentType.Mushrooms) AddMushrooms(entry.amount + entry.bonus, entry.amount);
            else Content.Add(content is (OfferContentType.Frame, SilverFrameAmount) ? content with { Amount = (int)FrameType.Silver } : content);
        }
    }

    public int Id { get; }
    public string TitleLocaKey { get; }
    public string AssetBundleName { get; }
    public string ProductSKU { get; }

    /// <summary>What the game server calls it.</summary>
    public string ProductID { get; }
    public SpecialOfferRestriction Restriction { get; }

    /// <summary>Mushrooms first.</summary>
    public List<OfferContent> Content { get; } = [];
    public int MushroomPayoutNoSale { get; private set; }
    public int MushroomPayoutFinal { get; private set; }
    public bool DisplayWithoutBonus => MushroomPayoutFinal == MushroomPayoutNoSale;
    public bool IsFree => ProductSKU == Payment.SKU_FREE;

    /// <summary>The package whose price it has; without one it cannot be bought.</summary>
    public PaymentPackage? Package { get; private set; }

    public void LinkPaymentPackage(PaymentPackage? package) => Package = package;

    /// <summary>0 for an identifier without a number.</summary>
    public static int GetOldID(string identifier)
    {
        if (!int.TryParse(identifier.AsSpan(identifier.LastIndexOf('_') + 1), CultureInfo.InvariantCulture, out int item)) return 0;
        if (identifier.Contains(IAPCatalogInfo.BaseStarterpackID)) return item;
        var (first, count) = eventIDs.GetValueOrDefault(identifier.Split(ItemMark)[0]);
        return item >= 1 && item <= count ? first + item - 1 : 0;
    }

    void AddMushrooms(int payoutFinal, int payoutNoSale)
    {
        MushroomPayoutFinal = payoutFinal;
        MushroomPayoutNoSale = payoutNoSale;
        Content.Insert(0, new(OfferContentType.Mushrooms, payoutFinal));
    }
}
