/*
 * Plays the part of a store whose purchases survive a restart in the preferences. Buy records a
 * purchase as Purchasing, lets PracticeTill choose the outcome, and passes the result to Report,
 * which stores it and then raises TransactionStateChanged. A purchase stays in OpenPurchases,
 * failed ones included, until Finish removes it.
 */
using System.Text.Json;
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.App;

/// <summary>Stands in for the device's store, with a toy till. Purchases stay on the device until they are finished.</summary>
public sealed class PracticeStore : IDeviceStore
{
    const string OpenPurchasesKey = "practiceStorePurchases";

    static readonly TimeSpan deferral = TimeSpan.FromMinutes(1);

    public event Action<IReadOnlyList<StoreTransaction>>? TransactionStateChanged;

    /// <summary>Begun, and not finished.</summary>
    public static StoreTransaction[] OpenPurchases
    {
        get => ServerJson.Read<StoreTransaction[]>(Preferences.GetText(OpenPurchasesKey, "[]")) ?? [];
        private set
        {
            Preferences.SetText(OpenPurchasesKey, JsonSerializer.Serialize(value));
            Preferences.Save();
        }
    }

    public bool CanMakePayments => true;
    public IReadOnlyList<StoreProduct> Products { get; private set; } = [];

    /// <summary>What was deferred has been paid meanwhile; what still lay on the till when the program ended is called off.</summary>
    public void Initialize(Action<StoreInitialization> finished)
    {
        Products = Till.Products;
        finished(new([]));
        // Purchases left as Deferred or Purchased are rung up again; Purchasing and Failed ones
        // are reported as cancelled. Posted, so that the report comes after the call to finished.
        Main.Post(() => Report([.. OpenPurchases.Select(open => open.State is StoreTransactionState.Deferred or StoreTransactionState.Purchased
            ? Till.Ring(open)
            : Failure(open, StoreTransaction.Cancelled))]));
    }

    public void Buy(StoreProduct product, string tag)
    {
        var purchase = new StoreTransaction(Guid.NewGuid().ToString("N"), product.PlatformID, tag, StoreTransactionState.Purchasing);
        // Stored before the till opens, so a purchase cut off by the program's end is found by the
        // next Initialize.
        Report(purchase);
        PracticeTill.Show(product, outcome =>
        {
            if (outcome == PracticeTill.Outcome.Defer) PracticeSheet.Instance!.Run(PayLater(purchase));
            Report(outcome switch
            {
                PracticeTill.Outcome.Buy => Till.Ring(purchase),
                PracticeTill.Outcome.Defer => purchase with { State = StoreTransactionState.Deferred },
                PracticeTill.Outcome.Fail => Failure(purchase, "The drawer is stuck."),
                _ => Failure(purchase, StoreTransaction.Cancelled),
            });
        });
    }

    /// <summary>
    /// Compared by ID alone, since the stored copy may be in another state than the one handed in.
    /// </summary>
    public void Finish(StoreTransaction transaction) => OpenPurchases = [.. OpenPurchases.Where(open => open.ID != transaction.ID)];

    IEnumerable<Wait> PayLater(StoreTransaction purchase)
    {
        var due = Clock.Utc + deferral;
        yield return Wait.Until(() => Clock.Utc >= due);
        // The purchase may have been finished during the wait, and must not be rung up then.
        if (OpenPurchases.Any(open => open.ID == purchase.ID)) Report(Till.Ring(purchase));
    }

    /// <summary>Stored first, so that nothing is told that a crash could take back.</summary>
    void Report(params StoreTransaction[] report)
    {
        if (report.Length == 0) return;
        // UnionBy keeps the first entry for an ID, so the report has to come first: A as Purchased
        // over stored A as Purchasing and B leaves A as Purchased and B.
        OpenPurchases = [.. report.UnionBy(OpenPurchases, purchase => purchase.ID)];
        TransactionStateChanged?.Invoke(report);
    }

    static StoreTransaction Failure(StoreTransaction purchase, string error) => purchase with { State = StoreTransactionState.Failed, Error = error };
}
