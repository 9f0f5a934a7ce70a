using System.Text.Json;

namespace KestroGames.Varnquist.Models;

/// <summary>The shop's catalog as the server sends it. The members are named as in its JSON.</summary>
public sealed class IAPCatalogInfo
{
    static readonly JsonSerializerOptions options = new() { IncludeFields = true };

    public bool success;
    public string message = "";
    public Catalog catalog = new();

    /// <summary>The catalog, or nothing when the server refused.</summary>
    public static IAPCatalogInfo? CreateFromJSON(string text) => Read<IAPCatalogInfo>(text);

    internal static T? Read<T>(string text) where T : class
    {
        if (text.StartsWith("error:", StringComparison.Ordinal)) return null;
        try
        {
            return JsonSerializer.Deserialize<T>(text, options);
        }
        catch (JsonException error)
        {
            Log.Error($"Unreadable {typeof(T).Name}: {error.Message}");
            return null;
        }
    }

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
        public string validAgainInSeconds = "";
    }

    public sealed class Content
    {
        public string type = "";
        public int amount;
        public int bonus;
    }
}
