namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Starts a purchase in the device's store, unless another has only just been started. The <see cref="TransactionObserver"/> hears the rest.</summary>
/// <param name="mushrooms">Of the package whose price is paid, without a bonus.</param>
public sealed class BuyMushroomsCommand(PaymentInfo paymentInfo, int mushrooms) : AGameAction
{
    const double SecondsBetweenAttempts = 3;

    static double lastBuyAttempt;

    protected override void DoExecute()
    {
        if (Time.Real - lastBuyAttempt < SecondsBetweenAttempts)
        {
            Log.Warning("Multiple buy attempts in short timeframe. Click blocked.");
            EventBus.Instance.OnIsLoading(false, "");
            return;
        }
        lastBuyAttempt = Time.Real;
        if (!paymentInfo.TryGetPackage(mushrooms, out var package) || DeviceStore.Service is not { } store)
        {
            EventBus.Instance.OnIsLoading(false, "");
            return;
        }
        Log.Info($"BuyMushroomsCommand: trying to buy product '{package.ProductSKU}'");
        store.Buy(package.BillingProduct, TransactionObserver.GetUUID());
    }

    static void Forget() => lastBuyAttempt = 0;
}
