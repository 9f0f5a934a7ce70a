namespace KestroGames.Varnquist.Services;

/// <summary>The store that takes the player's payments. Everything it tells comes on the main thread.</summary>
public interface IDeviceStore
{
    /// <summary>What has become of purchases. One that is paid and not finished is reported again after each <see cref="Initialize"/>.</summary>
    event Action<IReadOnlyList<StoreTransaction>> TransactionStateChanged;

    bool CanMakePayments { get; }

    /// <summary>Empty until it has been initialized.</summary>
    IReadOnlyList<StoreProduct> Products { get; }

    void Initialize(Action<StoreInitialization> finished);

    /// <param name="tag">Comes back with every report of this purchase.</param>
    void Buy(StoreProduct product, string tag);

    /// <summary>The store may forget the purchase.</summary>
    void Finish(StoreTransaction transaction);
}
