/*
 * Supplies the shop with names of offers, tooltips for their contents, and prices in real money or
 * game resources. Real prices are written straight into a label, because its font decides how the
 * currency appears. Resource prices go through two methods, HasEnoughResources for the check and
 * GetOfferResourcePrice for the text, which cover the same nine types and should be extended
 * together.
 */
namespace KestroGames.Varnquist.Loca;

/// <summary>Names what the shop sells and writes what it costs.</summary>
public static class IAPLocaHelper
{
    const string Explained = "<br><br>";
    const int SilverFrame = 4;
    const int BestMount = 4;

    /// <summary>
    /// The leading zero is part of the prefix, so the key has two digits only while the size plus 1
    /// stays below 10.
    /// </summary>
    public static string GetBasicOfferNameKey(int mushrooms) => "package_name_0" + (PaymentPackage.SizeOf(mushrooms) + 1);

    public static string GetSpecialOfferNameKey(int specialOfferId, SpecialEvent specialEvent)
    {
        // Offers below FirstEventID keep one name all year. From there on the running event adds
        // its suffix, so an offer during the winter sale ends in "_winter_title"; events without a
        // suffix use the plain title.
        string season = specialOfferId < SpecialOffer.FirstEventID ? "" : specialEvent switch
        {
            SpecialEvent.Blackfriday => "_blackfriday",
            SpecialEvent.WinterSale => "_winter",
            SpecialEvent.SummerSale => "_summer",
            SpecialEvent.NewYearsEve => "_newyear",
            SpecialEvent.Pentecost => "_soulsale",
            SpecialEvent.XmasLDEnd => "_christmas",
            _ => "",
        };
        return $"starterpack_{specialOfferId}{season}_title";
    }

    /// <summary>The best mount of the own character's kind.</summary>
    public static string GetMountName() => LocaProvider.Localize(
        CharacterLocaHelper.GetMountNameID(CharacterHelper.GetAttitude(GameModelManager.CurrentGameModel.Players.Own.Character), BestMount));

    public static string GetOfferContentTooltip(OfferContentType type, int amount)
    {
        // Only the matching arm runs, so the own character is read for mounts alone. For a frame
        // the amount says which frame it is, not how many, and other frames than the silver one
        // fall to the empty default.
        var (heading, explanationID) = type switch
        {
            OfferContentType.Mushrooms => (Amount("mushrooms"), "exp_mushrooms"),
            OfferContentType.Gold => (Amount("gold"), "exp_gold"),
            OfferContentType.Mount => (GetMountName(), "exp_mount"),
            OfferContentType.Wood => (Amount(ItemLocaConstants.WOOD), "exp_wood"),
            OfferContentType.Stone => (Amount(ItemLocaConstants.STONE), "exp_stone"),
            OfferContentType.Hourglasses => (Amount("hourglasses"), "exp_hourglasses"),
            OfferContentType.Souls => (Amount(ItemLocaConstants.SOULS), "exp_souls"),
            OfferContentType.Metal => (Amount(ItemLocaConstants.METAL), "exp_metal"),
            OfferContentType.Arcane => (Amount(ItemLocaConstants.ARCANE), "exp_arcane"),
            OfferContentType.LuckyCoins => (Amount(ItemLocaConstants.LUCKY_COINS), "exp_luckycoins"),
            OfferContentType.LifePotion => ($"{amount}x {LocaProvider.Localize(ItemLocaConstants.LIFE_POTION)}", "exp_lifepotion"),
            OfferContentType.LevelUp => (LocaProvider.Localize("xp_package"), "exp_levelup"),
            OfferContentType.Frame when amount == SilverFrame => (LocaProvider.Localize("unlock_title_silver_frame"), "unlock_text_silver_frame"),
            OfferContentType.WorldBossBanners => (LocaProvider.Localize("wb_banner"), "exp_wb_banner"),
            OfferContentType.WorldBossCatalysts => (LocaProvider.Localize("wb_catalyst"), "exp_wb_catalyst"),
            _ => ("", ""),
        };
        // An empty explanation ID marks content without a tooltip, and the caller then gets an
        // empty string.
        return explanationID == "" ? "" : heading + Explained + LocaProvider.Localize(explanationID).Colorize("\"white\"");

        string Amount(string nameID) => LocaProvider.Localize("amount_of", amount.ToNumberString(), LocaProvider.Localize(nameID));
    }

    // ---- prices

    /// <summary>With the currency's sign, or with its code where the font lacks the sign.</summary>
    public static void GetPriceString(KestroText priceLabel, decimal price, string currencyCode)
    {
        // Upper case is used for the lookups only, and the invariant culture keeps the result
        // independent of the device's language; Turkish, for one, has its own capital for i.
        string code = currencyCode.ToUpperInvariant();
        string symbol = CurrencyCodeMapper.GetCurrencySymbol(code);
        string amount = price.ToMoneyString();
        // Only the first character is tested, so for a sign of several characters it stands for
        // the rest.
        bool drawable = symbol != "" && priceLabel.HasGlyph(symbol[0]);
        // A sign stands directly at the amount, while a code is set off by a space and appears as
        // it was passed in. With an amount of 4.99 and a leading currency, that is the sign and
        // 4.99, or the code, a space and 4.99.
        var (sign, gap) = drawable ? (symbol, "") : (currencyCode, " ");
        priceLabel.Text = CurrencyCodeMapper.IsPrefix(code) ? sign + gap + amount : amount + gap + sign;
    }

    /// <summary>
    /// Owning exactly the price is enough. Types that are not a resource yield long.MinValue, which
    /// is below any ordinary amount, so such a price counts as not affordable.
    /// </summary>
    public static bool HasEnoughResources(OfferContent price, Resources resources) => price.Type switch
    {
        OfferContentType.Mushrooms => resources.Mushrooms,
        OfferContentType.Gold => resources.Coins,
        OfferContentType.Wood => resources.Wood,
        OfferContentType.Stone => resources.Stone,
        OfferContentType.Hourglasses => resources.HourGlassCount,
        OfferContentType.Souls => resources.Souls,
        OfferContentType.Metal => resources.Metal,
        OfferContentType.Arcane => resources.Arcane,
        OfferContentType.LuckyCoins => resources.LuckyCoins,
        _ => long.MinValue,
    } >= price.Amount;

    public static string GetOfferResourcePrice(OfferContent price)
    {
        switch (price.Type)
        {
            case OfferContentType.Mushrooms: return ResourceLocaHelper.LocalizeMushrooms(price.Amount);
            case OfferContentType.Gold: return ResourceLocaHelper.LocalizeCoinsIconFirst(price.Amount, showSilver: false);
            case OfferContentType.Wood: return ResourceLocaHelper.LocalizeWoodCost(price.Amount);
            case OfferContentType.Stone: return ResourceLocaHelper.LocalizeStoneCost(price.Amount);
            case OfferContentType.Hourglasses: return ResourceLocaHelper.LocalizeHourglassIconFirst(price.Amount, showZero: true);
            case OfferContentType.Souls: return ResourceLocaHelper.LocalizeSouls(price.Amount);
            case OfferContentType.Metal: return ResourceLocaHelper.LocalizeMetalIconFirst(price.Amount);
            case OfferContentType.Arcane: return ResourceLocaHelper.LocalizeArcaneIconFirst(price.Amount);
            case OfferContentType.LuckyCoins: return ResourceLocaHelper.LocalizeLuckyCoins(price.Amount);
            default:
                // A price in anything else is logged and shown as empty text instead of stopping
                // the shop with an exception.
                Log.Error($"Resource '{price.Type}' cannot be localized.");
                return "";
        }
    }

    /// <summary>
    /// The keys do not follow the enum names, so each frame needs its own entry; without one the
    /// key is empty.
    /// </summary>
    public static string GetFrameNameLocaKey(FrameType frame) => frame switch
    {
        FrameType.Gold => "unlock_title_gold_frame",
        FrameType.Stream => "unlock_title_twitch_frame",
        FrameType.Zen => "unlock_title_zen_frame",
        FrameType.Silver => "unlock_title_silver_frame",
        FrameType.WorldBossGold => "unlock_title_wb_frame_gold",
        FrameType.WorldBossSilver => "unlock_title_wb_frame_silver",
        FrameType.WorldBossBronze => "unlock_title_wb_frame_bronze",
        _ => "",
    };
}
