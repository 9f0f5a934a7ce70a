namespace KestroGames.Varnquist.Network.Requests;

/// <summary>Announces a purchase that the device's store has taken up. Whatever the answer says, it only means: go on.</summary>
public sealed class ShopPreCheckoutRequest(PaymentPlatformID platform, string productID, string currency, string uuid)
    : ARequest("ShopPreCheckout", platform, productID, currency, uuid)
{
    protected override bool IsSecret => true;

    protected override void OnResponse(string text) => Log.Info("Transaction Observer: On Pre Checkout Response " + AnswerParser.WithoutSecrets(text));
}
