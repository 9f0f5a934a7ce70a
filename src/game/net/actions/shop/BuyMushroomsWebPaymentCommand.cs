/*
 * Opens a blank window, asks the server for a checkout page and then either redirects to that page
 * or closes the window again.
 */
namespace KestroGames.Varnquist.Network.Actions;

/// <summary>For a game inside a browser: sends a new window to the page on which an offer is paid.</summary>
public sealed class BuyMushroomsWebPaymentCommand(string productID, string countryCode, string description) : AGameAction
{
    public override bool CanExecute => GameModel.Payment.IAPCatalog != null && productID != "" && countryCode != "";

    protected override void DoExecute()
    {
        // Comes before the request because browsers tend to block a window that is opened only
        // when a late answer arrives.
        JavaScriptCalls.OpenBlankWindow();
        Send(new ShopCheckoutRequest
        {
            Platform = PaymentPlatformID.WebGL,
            ProductID = productID,
            Locale = countryCode,
            Description = description,
            OnCheckoutRequestCompleted = OnResponse,
            OnNetworkErrorResponseAction = JavaScriptCalls.CloseBlankWindow,
        });
    }

    static void OnResponse(IAPCheckoutResponse? response)
    {
        // A null response, a refusal and an empty page text all fall through to the failure steps
        // below.
        if (response is { success: true, checkoutPage.Length: > 0 })
        {
            JavaScriptCalls.Redirect(response.checkoutPage);
            return;
        }
        Log.Info("Web purchase: no page to pay on. " + response?.message);
        TransactionObserver.Fail();
        JavaScriptCalls.CloseBlankWindow();
    }
}
