namespace KestroGames.Varnquist.Services;

/// <summary>The way to the device's store. Its reports go to the observer of the present game model.</summary>
public static class DeviceStore
{
    /// <summary>None in a build without one: there are no products then.</summary>
    public static IDeviceStore? Service
    {
        get;
        set
        {
            field?.TransactionStateChanged -= Report;
            field = value;
            field?.TransactionStateChanged += Report;
        }
    }

    public static IReadOnlyList<StoreProduct> Products => Service?.Products ?? [];

    public static StoreProduct? GetProduct(string productID) => Products.FirstOrDefault(product => product.PlatformID == productID);

    static void Report(IReadOnlyList<StoreTransaction> report) =>
        GameModelManager.CurrentGameModel.Payment.TransactionObserver.OnTransactionStateChange(report);

    static void Forget() => Service = null;
}
