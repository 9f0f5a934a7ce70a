namespace KestroGames.Varnquist.Models;

/// <summary>The server's answer to a checkout. The members are named as in its JSON.</summary>
public sealed class IAPCheckoutResponse
{
    public bool success;
    public string message = "";
    public string checkoutPage = "";
    public string embeddedPaymentPage = "";

    /// <summary>The answer, or nothing when the server refused.</summary>
    public static IAPCheckoutResponse? CreateFromJSON(string text) => ServerJson.Read<IAPCheckoutResponse>(text);
}
