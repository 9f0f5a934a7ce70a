/*
 * Holds the shop's catalog and translates its typed amounts into the game's own offer contents.
 * CreateFromJSON reads the text into a Catalog of categories and articles, whose costs and
 * contents are lists of Content. ToOfferContent and Of convert in opposite directions through one
 * shared table, contentTypes. BlackMarketOffer converts the first cost and first content of an
 * article, so there both lists need an entry.
 */
using System.Text.Json;

namespace KestroGames.Varnquist.Models;

/// <summary>The shop's catalog as the server sends it. The members are named as in its JSON.</summary>
public sealed class IAPCatalogInfo
{
    public const string StarterpacksCategoryID = "StarterPacks", BaseStarterpackID = "starterpacks_item_";
    public const string RulesetLevel = "charLevelBelow", RulesetEvent = "eventRequired";
    public const string RulesetWeeklyLimit = "limitPurchasablePerWeek", RulesetTutorialProgress = "tutorialProgress";

    /// <summary>
    /// Searched by key in ToOfferContent and by value in Of. Each value appears once; with a second
    /// key for the same type, Of could pick either.
    /// </summary>
    static readonly Dictionary<string, OfferContentType> contentTypes = new()
    {
        ["COINS"] = OfferContentType.Mushrooms,
        ["GOLD"] = OfferContentType.Gold,
        ["MOUNT_4"] = OfferContentType.Mount,
        ["FORTRESS_WOOD"] = OfferContentType.Wood,
        ["FORTRESS_STONE"] = OfferContentType.Stone,
        ["HOURGLASSES"] = OfferContentType.Hourglasses,
        ["SOULS"] = OfferContentType.Souls,
        ["SMITH_METAL"] = OfferContentType.Metal,
        ["SMITH_ARCANE"] = OfferContentType.Arcane,
        ["LUCKY_COINS"] = OfferContentType.LuckyCoins,
        ["LIFEPOTION"] = OfferContentType.LifePotion,
        ["XP"] = OfferContentType.LevelUp,
        ["FRAME"] = OfferContentType.Frame,
        ["WB_BANNER"] = OfferContentType.WorldBossBanners,
        ["WB_CATALYSTS"] = OfferContentType.WorldBossCatalysts,
    };

    public bool success;
    public string message = "";
    public Catalog catalog = new();

    /// <summary>The catalog, or nothing when the server refused.</summary>
    public static IAPCatalogInfo? CreateFromJSON(string text)
    {
        Log.Info("NEW SHOP | Start JSON Parsing: " + text);
        return ServerJson.Read<IAPCatalogInfo>(text);
    }

    public string ToJSON() => JsonSerializer.Serialize(this, ServerJson.Options);

    public sealed class Catalog
    {
        public int timestampLastUpdate;
        public int timestampGenerated;
        public int version;
        public Category[] categories = [];
        public Article[] articles = [];
        public float bonusFactor;
    }

    public sealed class Category
    {
        public string identifier = "";
        public Common.Models.Ruleset[] ruleset = [];
        public bool isSpecialOffer;
        public bool payByResource;
        public string[] articleList = [];
        public long refreshAtInSeconds;
    }

    public sealed class Article
    {
        public string identifier = "";
        public string localizeKeyTitle = "";
        public string assetBundle = "";
        public Common.Models.Ruleset[] ruleset = [];
        public string sku = "";
        public Content[] cost = [];
        public Content[] content = [];
        /// <summary>
        /// BlackMarketOffer parses this text: a number above 0 means purchased, while 0 or text
        /// that is no number means not purchased.
        /// </summary>
        public string validAgainInSeconds = "";
    }

    public sealed class Content
    {
        public string type = "";
        public int amount;
        public int bonus;

        /// <summary>
        /// First throws when the table lacks the type. Gold with amount 5 becomes "GOLD", 5 and
        /// bonus 0.
        /// </summary>
        public static Content Of(OfferContent content, int bonus = 0) =>
            new() { type = contentTypes.First(pair => pair.Value == content.Type).Key, amount = content.Amount, bonus = bonus };

        /// <summary>
        /// An unknown type text gives the enumeration's zero value, not an exception. The bonus is
        /// not carried over.
        /// </summary>
        public OfferContent ToOfferContent() => new(contentTypes.GetValueOrDefault(type), amount);
    }
}
