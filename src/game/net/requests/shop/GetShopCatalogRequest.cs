/*
 * Asks for the shop's catalog and hands the outcome to one of two callbacks.
 */
namespace KestroGames.Varnquist.Network.Requests;

/// <summary>Fetches the shop's offers, which come as JSON.</summary>
public sealed class GetShopCatalogRequest(PaymentPlatformID platform, bool blackmarketOffers, Action<IAPCatalogInfo> completed, Action failed)
    : ARequest("ShopCatalog", platform, "", blackmarketOffers)
{
    /// <summary>
    /// Takes the raw text and does not call the base method, so the usual answer handling is left
    /// out.
    /// </summary>
    protected override void OnResponse(string text)
    {
        // Empty text never reaches the parser; it ends in failed, as does JSON that yields no
        // catalog.
        if (text.Length > 0 && IAPCatalogInfo.CreateFromJSON(text) is { } catalog) completed(catalog);
        else failed();
    }
}
