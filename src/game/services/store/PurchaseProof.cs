/*
 * Builds the form text that proves a purchase. Write puts buyer, price and currency into a
 * payload, Enrich adds it to the receipt, and the result goes out in Base64 beside the escaped
 * signature.
 */
using System.Text;

namespace KestroGames.Varnquist.Services;

/// <summary>Writes the store's receipt and its signature as the game server wants to read them.</summary>
public static class PurchaseProof
{
    const string DeveloperPayloadKey = "\"developerPayload\"";
    const string Reserved = "@&;:<>=?'/\\!#%+$,{}|^[]\"`";
    const int Micros = 1_000_000;

    /// <param name="buyer">The character's <see cref="GameModel.PlayerIDString"/>.</param>
    public static string Write(StoreTransaction transaction, StoreProduct product, string buyer)
    {
        // The cast cuts off what is below a millionth: 4.99 becomes 4990000.
        string payload = FormattableString.Invariant($"player={buyer}&price={(long)(product.Price * Micros)}&currency={Escape(product.CurrencyCode)}");
        string baseJson = Convert.ToBase64String(Encoding.UTF8.GetBytes(Enrich(transaction.PurchaseData, payload)));
        // Base64 may contain a plus, which form decoding would read as a space.
        return $"signature={Escape(transaction.Signature)}&baseJson={baseJson}".Replace("+", "%2B");
    }

    /// <summary>
    /// Goes in before the last brace; a receipt without one, or with the key already, stays
    /// unchanged.
    /// </summary>
    static string Enrich(string purchaseData, string payload) =>
        purchaseData.LastIndexOf('}') is >= 0 and var end && !purchaseData.Contains(DeveloperPayloadKey)
            ? $"{purchaseData[..end]}, {DeveloperPayloadKey}:\"{payload}\"}}"
            : purchaseData;

    /// <summary>
    /// Works on UTF-8 bytes, so é becomes %c3%a9.
    /// </summary>
    static string Escape(string text) => string.Concat(Encoding.UTF8.GetBytes(text).Select(code => (char)code switch
    {
        ' ' => "+",
        > ' ' and <= '~' and var letter when !Reserved.Contains(letter) => letter.ToString(),
        _ => $"%{code:x2}",
    }));
}
