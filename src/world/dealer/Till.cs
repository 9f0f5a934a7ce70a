using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using KestroGames.Varnquist.Loca;

namespace KestroGames.PracticeWorld;

/// <summary>What the practice store and the worlds have agreed on: the products, and what a true receipt looks like.</summary>
public static class Till
{
    /// <summary>It guards play money, and is no secret.</summary>
    static readonly byte[] stamp = "wooden coins only"u8.ToArray();

    /// <summary>Prices are play money.</summary>
    internal static readonly (int Mushrooms, int Price)[] Packages = [(25, 1), (50, 2), (125, 5), (500, 20), (1250, 50), (3000, 100)];

    /// <param name="developerPayload">Who bought it; the client adds that, so it is not signed.</param>
    sealed record Receipt(string productId, string tag, string? developerPayload = null);

    public static IReadOnlyList<StoreProduct> Products { get; } =
        [.. Packages.Select(package => new StoreProduct(SkuOf(package.Price), $"{package.Price}", CurrencyCodeMapper.PlayMoney))];

    /// <summary>Marks a purchase as paid, with its receipt.</summary>
    public static StoreTransaction Ring(StoreTransaction purchase) => purchase with
    {
        State = StoreTransactionState.Purchased,
        PurchaseData = JsonSerializer.Serialize(new { productId = purchase.ProductID, tag = purchase.Tag }),
        Signature = Sign(purchase.ProductID, purchase.Tag),
    };

    internal static string SkuOf(int price) => $"play{price}";

    /// <summary>Whether a text of <see cref="PurchaseProof"/> shows that this buyer has paid for this product under this tag.</summary>
    internal static bool Proves(string proof, string sku, string tag, string buyer)
    {
        var fields = System.Web.HttpUtility.ParseQueryString(proof);
        byte[] json = new byte[proof.Length];
        if (fields["signature"] != Sign(sku, tag) || !Convert.TryFromBase64String(fields["baseJson"] ?? "", json, out int length)) return false;
        return ServerJson.Read<Receipt>(Encoding.UTF8.GetString(json, 0, length)) is { developerPayload: { } payload } receipt
            && (receipt.productId, receipt.tag) == (sku, tag) && payload.HasPrefix($"player={buyer}&");
    }

    static string Sign(string sku, string tag) => Convert.ToBase64String(HMACSHA256.HashData(stamp, Encoding.UTF8.GetBytes($"{sku}|{tag}")));
}
