/*
 * Passes tracking events on and reacts to those that report a payment, a refund or a finished
 * offer wall. Names are searched for a part, so a longer name containing "payment_done" counts
 * too.
 */
namespace KestroGames.Varnquist.Network.Responses;

public static class TrackingResponseHandler
{
    static bool IsShopOpen => ScreenManager.Instance?.CurrentScreenType == ScreenType.InAppPurchase;

    public static void CID(GameModel model, Response response, string type) => model.Tracking.CID = response.Text(type);

    /// <summary>An event for the outside services, by which the server also says that a purchase was credited.</summary>
    public static void Tracking(GameModel model, Response response, string type)
    {
        string name = response.Text(type);
        new TrackingCommand(name).Execute();
        if (name.Contains("payment_done"))
        {
            Log.Info("PAYMENT: Payment done");
            // This and the catalog update come before the return below, so they also happen with
            // the shop closed. Only the success event needs an open shop and another sale platform
            // than "VQHOME".
            PollingSystem.WaitingForPaymentResponse = false;
            model.Payment.ForceCatalogUpdate = true;
            if (!IsShopOpen || response.Text("saleplatform") == "VQHOME") return;
            Log.Info("PAYMENT: Payment Succeeded and Shop is still open");
            EventBus.Instance.OnPaymentSuccess("");
        }
        else if (name.Contains("payment_refunded"))
        {
            model.Payment.ForceCatalogUpdate = true;
            EventBus.Instance.OnRefundDone();
        }
        else if (name.Contains("offerwall_done") && IsShopOpen) EventBus.Instance.OnOfferwallSuccess();
    }
}
