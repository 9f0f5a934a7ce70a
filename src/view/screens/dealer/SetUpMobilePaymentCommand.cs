namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Makes the store ready for the character that has logged in. It then reports the purchases that are still open.</summary>
public sealed class SetUpMobilePaymentCommand : AUIAction
{
    protected override void DoExecute() => DeviceStore.Service?.Initialize(OnInitialized);

    static void OnInitialized(StoreInitialization result)
    {
        if (result.Error != null)
        {
            Log.Warning("PAYMENT: Store initialization failed with error. Error: " + result.Error);
            return;
        }
        Log.Info("PAYMENT: Store initialized successfully.");
        Log.Info($"PAYMENT: Total products fetched: {DeviceStore.Products.Count}");
        foreach (var product in DeviceStore.Products) Log.Info(product.ToString());
        Log.Info($"Total invalid products: {result.InvalidProductIDs.Count}");
        foreach (var (index, id) in result.InvalidProductIDs.Index()) Log.Info($"[{index}]: {id}");
    }
}
