using static KestroGames.Varnquist.Models.OfferContentType;

namespace KestroGames.PracticeWorld;

/// <summary>Everything that the dealer ever has in his coat.</summary>
static class Wares
{
    public const string MarketPrefix = "market_";

    const int MountDays = 28;

    /// <summary>Of each season: what the client knows its packs by, and the dress of their pictures.</summary>
    static readonly Dictionary<SpecialEvent, (string Name, string Dress)> seasons = new()
    {
        [SpecialEvent.WinterSale] = ("wintersale", "salewinter"),
        [SpecialEvent.StPatrick] = ("updatesale", "lucky"),
        [SpecialEvent.Easter] = ("updatesale", "easter"),
        [SpecialEvent.Pentecost] = ("beseeledmain", "besouled"),
        [SpecialEvent.AnniversaryLDStart] = ("birthday", "anniversary"),
        [SpecialEvent.SummerSale] = ("summersale", "sale"),
        [SpecialEvent.FallDDStart] = ("autumnsale", "salefall"),
        [SpecialEvent.Oktoberfest] = ("autumnsale", "october"),
        [SpecialEvent.Halloween] = ("autumnsale", "halloween"),
        [SpecialEvent.Blackfriday] = ("blackfriday", "blackfriday"),
        [SpecialEvent.XmasLDStart] = ("christmas", "prexmas"),
        [SpecialEvent.XmasLDEnd] = ("christmas", "xmas"),
        [SpecialEvent.NewYearsEve] = ("wintersale", "newyear"),
    };

    /// <summary>What the black market asks for the worth of one mushroom. Never gold, which it would show a hundred times too dear.</summary>
    static readonly OfferContent[] rates = [new(Mushrooms, 1), new(Wood, 400), new(Stone, 130), new(Metal, 60), new(Souls, 300)];

    static readonly (OfferContent Goods, int Worth)[] marketSizes =
    [
        (new(Hourglasses, 15), 6), (new(LuckyCoins, 30), 2), (new(Hourglasses, 120), 40),
        (new(LuckyCoins, 120), 8), (new(Hourglasses, 1000), 300), (new(LuckyCoins, 750), 45),
    ];

    public static IReadOnlyList<Ware> Packages { get; } =
    [
        .. from package in Till.Packages
           select new Ware("package_" + Till.SkuOf(package.Price), "", new OfferContent(Mushrooms, package.Mushrooms)) { Sku = Till.SkuOf(package.Price) },
    ];

    public static Ware Welcome { get; } = Starter(4, "pack_welcome", 15, Payment.SKU_FREE, new(Mushrooms, 5), new(Hourglasses, 10), new(LuckyCoins, 20));

    /// <summary>They are offered one after the other.</summary>
    public static IReadOnlyList<Ware> StarterPacks { get; } =
    [
        Starter(1, "pack_rider", 25, Till.SkuOf(2), new(Gold, 500), new(OfferContentType.Mount, MountDays), new(LifePotion, 1)),
        Starter(2, "pack_builder", 40, Till.SkuOf(5), new(Wood, 20_000), new(Stone, 8000), new(Hourglasses, 150)),
        Starter(3, "pack_veteran", 0, Till.SkuOf(20), new(Metal, 12_000), new(Arcane, 6000), new(Souls, 50_000), new(LevelUp, 1)),
    ];

    /// <summary>All that the store can have been paid for, also what is no longer on offer.</summary>
    public static IEnumerable<Ware> Paid => [.. Packages, .. StarterPacks, .. Enum.GetValues<SpecialEvent>().SelectMany(PacksOf)];

    /// <summary>The client shows the last one first.</summary>
    public static Ware[] PacksOf(SpecialEvent season)
    {
        if (season == SpecialEvent.SummerWorldboss)
            return [Pack("updatesale_item_3", "pack_siege", "sale", 5, new(Mushrooms, 100), new(WorldBossBanners, 12), new(WorldBossCatalysts, 60))];
        return !seasons.TryGetValue(season, out var own) ? [] :
        [
            Pack($"{own.Name}_item_1", "pack_season_small", own.Dress, 2, new(Mushrooms, 50), new(Hourglasses, 30), new(LuckyCoins, 50)),
            Pack($"{own.Name}_item_2", "pack_season_large", own.Dress, 20,
                new(Mushrooms, 500), new(Hourglasses, 1000), new(LuckyCoins, 750), new(OfferContentType.Frame, SpecialOffer.SilverFrameAmount)),
        ];
    }

    /// <summary>Each size is paid in another resource every day; the day is part of its name, so that yesterday's price buys nothing.</summary>
    public static IEnumerable<Ware> MarketOn(long day) => marketSizes.Select((size, place) =>
    {
        var rate = rates[(day + place) % rates.Length];
        string title = size.Goods.Type == Hourglasses ? "market_hourglasses" : "market_lucky_coins";
        return new Ware(FormattableString.Invariant($"{MarketPrefix}{day}_{place}"), title, size.Goods)
        {
            Cost = rate with { Amount = rate.Amount * size.Worth },
            Bundle = "blackmarket",
        };
    });

    static Ware Starter(int number, string titleID, int levelBelow, string sku, params OfferContent[] goods) =>
        new(IAPCatalogInfo.BaseStarterpackID + number, titleID, goods) { Sku = sku, LevelBelow = levelBelow };

    static Ware Pack(string id, string titleID, string dress, int price, params OfferContent[] goods) =>
        new(id, titleID, goods) { Sku = Till.SkuOf(price), Bundle = "pack" + dress };
}
