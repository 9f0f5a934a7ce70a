/*
 * Builds the catalog document from four shelves: packages, starter packs, season packs and the
 * day's black market. Each shelf pairs a category with its wares; the category lists their IDs,
 * and Describe turns the same wares into the articles behind those IDs. What is open to the
 * character comes from Custom, which also supplies the sale bonus, so a change there shows here
 * and in the checkout alike.
 */
using static KestroGames.Varnquist.Models.IAPCatalogInfo;
using Rule = KestroGames.Varnquist.Common.Models.Ruleset;

namespace KestroGames.PracticeWorld;

/// <summary>Lists what the dealer offers this character today.</summary>
sealed class ShopCatalog : Command
{
    public override void Run(Call call)
    {
        var custom = call.Me.Custom;
        long untilMidnight = call.Realm.Midnight - call.Now;
        // Packs share their products with packages, and a client takes the first article of a product for the package.
        (Category Category, Ware[] Wares)[] shelves =
        [
            (new() { identifier = "Packages" }, [.. Wares.Packages]),
            (new() { identifier = StarterpacksCategoryID, isSpecialOffer = true }, [.. custom.StarterPacks]),
            (new() { identifier = "Season", isSpecialOffer = true, ruleset = [new() { type = RulesetEvent }] }, [.. custom.SeasonPacks]),
            (new() { identifier = "BlackMarket", payByResource = true, refreshAtInSeconds = untilMidnight }, [.. Wares.MarketOn(call.Realm.Today)]),
        ];
        // Articles are later flattened in shelf order, so Packages must stay the first shelf.
        foreach (var (category, wares) in shelves) category.articleList = [.. wares.Select(ware => ware.ID)];
        call.Document = new IAPCatalogInfo
        {
            success = true,
            catalog = new()
            {
                timestampGenerated = (int)call.Now,
                bonusFactor = 1 + custom.BonusPercent / 100f,
                categories = [.. shelves.Select(shelf => shelf.Category)],
                articles = [.. shelves.SelectMany(shelf => shelf.Wares).Select(ware => Describe(ware, custom, untilMidnight))],
            },
        }.ToJSON();
    }

    /// <summary>
    /// A free ware shows no bonus because the checkout hands it over without one; a paid 500
    /// mushrooms at 20 percent show 100 extra. Being free is tested before LevelBelow, so the
    /// welcome pack gets the tutorial rule and not its level 15. Only a ware with a Cost that was
    /// already had gets a waiting time, which ends at midnight when the market's IDs change with
    /// the day.
    /// </summary>
    static Article Describe(Ware ware, Custom custom, long untilMidnight) => new()
    {
        identifier = ware.ID,
        localizeKeyTitle = ware.TitleID,
        assetBundle = ware.Bundle,
        sku = ware.Sku,
        ruleset = ware.IsFree ? [RuleOf(RulesetTutorialProgress, 1)] : ware.LevelBelow > 0 ? [RuleOf(RulesetLevel, ware.LevelBelow)] : [],
        content = [.. ware.Goods.Select(goods => IAPCatalogInfo.Content.Of(goods, ware.IsFree ? 0 : Custom.BonusOn(goods, custom.BonusPercent)))],
        cost = ware.Cost is { } cost ? [IAPCatalogInfo.Content.Of(cost)] : [],
        validAgainInSeconds = (ware.Cost != null && custom.Had.ContainsKey(ware.ID) ? untilMidnight : 0).ToString(CultureInfo.InvariantCulture),
    };

    static Rule RuleOf(string type, int value) => new() { type = type, values = [value.ToString(CultureInfo.InvariantCulture)] };
}
