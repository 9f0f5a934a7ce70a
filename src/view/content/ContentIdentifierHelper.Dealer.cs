/*
 * Names the content of the shop: the assets of its offers, the dealer's place and his portrait at
 * the checkout. GetEventName picks the theme from the running event, or from sale and season when
 * the event has none; GetDealerLook adds the time of day for the background, while the portrait
 * uses the theme alone. Nothing is loaded here, the methods only build identifiers.
 */
namespace KestroGames.Varnquist.View.Components;

// The shop's dealer, who dresses for the season.
partial class ContentIdentifierHelper
{
    const string DealerFolder = "dealer";

    /// <summary>
    /// Throws for a type it does not know. The bundle name counts only for the types that isNamed
    /// covers and is ignored for the others.
    /// </summary>
    public static ContentIdentifier GetPaymentAssetsIdentifier(Type type, string? starterpackAssetBundleName)
    {
        // Black market pictures and sprite arrays have no fixed name here, so the caller has to
        // give one; special offers without a name fall through to specialofferdefault.
        bool isNamed = type == typeof(BlackmarketSprites) || type == typeof(SpriteArray)
            || (type == typeof(SpecialOfferSprites) && !string.IsNullOrEmpty(starterpackAssetBundleName));
        string name = isNamed ? starterpackAssetBundleName ?? ""
            : type == typeof(BasicOfferSprites) ? "basicoffer"
            : type == typeof(SpecialOfferIcons) ? "specialoffericons"
            : type == typeof(SpecialOfferSprites) ? "specialofferdefault"
            : type == typeof(SpecialOfferAnimationSprites) ? "specialofferanimations"
            : type == typeof(DealerSprites) ? "dealersprites"
            : throw new ArgumentException($"Could not find ContentIdentfier for type {type.FullName}");
        // Bundle and asset share the name: basicoffer becomes dealer/basicoffer_sd and
        // basicoffer_sd in low resolution.
        return new(type, $"{DealerFolder}/{name}{Suffix}", name + Suffix);
    }

    /// <summary>The theme in which the dealer and his place are dressed.</summary>
    public static string GetEventName(SpecialEvent currentSpecialEvent, bool isMushroomSale, bool isWinter) => currentSpecialEvent switch
    {
        SpecialEvent.AnniversaryLDStart or SpecialEvent.AnniversaryLDEnd => "anniversary",
        SpecialEvent.XmasLDStart => "prexmas",
        SpecialEvent.Halloween => "halloween",
        SpecialEvent.Oktoberfest => "october",
        SpecialEvent.StPatrick => "lucky",
        SpecialEvent.Blackfriday => "blackfriday",
        SpecialEvent.WinterSale => "salewinter",
        SpecialEvent.SummerSale => "sale",
        SpecialEvent.NewYearsEve => "newyear",
        SpecialEvent.Pentecost => "besouled",
        SpecialEvent.XmasLDEnd => "xmas",
        SpecialEvent.Easter => "easter",
        SpecialEvent.FallDDStart => "salefall",
        _ => $"{(isMushroomSale ? "crazy" : "default")}{(isWinter ? "winter" : "")}",
    };

    /// <summary>Dress and time of day, as the pictures of his place are named for them.</summary>
    public static string GetDealerLook(Daytime daytime, SpecialEvent currentSpecialEvent, bool isMushroomSale) =>
        $"{GetEventName(currentSpecialEvent, isMushroomSale, SeasonHelper.IsWinter)}_{(daytime == Daytime.Night ? "night" : "day")}";

    public static ContentIdentifier GetDealerBackground(Daytime daytime, SpecialEvent currentSpecialEvent, bool isMushroomSale)
    {
        string look = GetDealerLook(daytime, currentSpecialEvent, isMushroomSale);
        // Only the bundle takes the suffix, the asset is called the same in both:
        // bg_halloween_night is asked of mushroomdealer/halloween_night or of
        // mushroomdealer/halloween_night_sd.
        return new(typeof(Sprite), $"mushroomdealer/{look}{Suffix}", $"bg_{look}");
    }

    /// <summary>The portrait has no winter dress.</summary>
    public static ContentIdentifier GetDealerCheckoutPortrait(SpecialEvent currentSpecialEvent, bool isMushroomSale) =>
        GetDealerCheckoutPortrait(GetEventName(currentSpecialEvent switch
        {
            SpecialEvent.WinterSale => SpecialEvent.SummerSale,
            SpecialEvent.Pentecost => SpecialEvent.Generic,
            _ => currentSpecialEvent,
        }, isMushroomSale, isWinter: false));

    /// <summary>
    /// Takes a finished theme name, as GetEventName gives it: sale leads to
    /// dealerportrait/portrait_sale and dealerportrait_sale.
    /// </summary>
    public static ContentIdentifier GetDealerCheckoutPortrait(string eventName) =>
        WithSuffix<Sprite>($"dealerportrait/portrait_{eventName}", $"dealerportrait_{eventName}");
}
