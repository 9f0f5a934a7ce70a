namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Fetches the dealer's catalog and makes the offers from it. Without an answer only <see cref="AGameAction.Ended"/> is called.</summary>
public sealed class RequestPaymentCommand(Action onRequestCompleted, Action onRequestFailed) : AGameAction(onRequestCompleted, onRequestFailed)
{
    protected override void DoExecute() => Send(new GetShopCatalogRequest(PaymentPlatformID.Android, true, OnCatalog, ExecuteFailedFollowAction));

    void OnCatalog(IAPCatalogInfo catalog)
    {
        if (!catalog.success)
        {
            ExecuteFailedFollowAction();
            return;
        }
        GameModel.Payment.IAPCatalog = catalog;
        GameModel.Payment.ParseMobilePackages(DeviceStore.Products);
        ExecuteFollowAction();
    }
}
