namespace KestroGames.Varnquist.Services;

/// <summary>
/// Takes what the device's store has sold to the game server's checkout, one purchase after the other. The store is told to forget a paid
/// purchase only once the server has credited it; until then a <see cref="PendingPurchase"/> remembers whose it is.
/// </summary>
public sealed class TransactionObserver
{
    public const string FailedTitle = "error_purchase_failed_title", FailedText = "payment_error_purchase_failed_text";

    /// <summary>No answer came, so that nobody knows yet what has become of it.</summary>
    public const string UnconfirmedText = "payment_unconfirmed_text";

    const int FortressPack = 2, FortressLevel = 25;

    /// <summary>Paid, and waiting for their turn.</summary>
    readonly List<StoreTransaction> transactionsToHandle = [];

    /// <summary>The tags of purchases that began in this run, and of which the server has not heard yet.</summary>
    readonly HashSet<string> unannounced = [];

    /// <summary>The tags of all purchases that the store has told of in this run.</summary>
    readonly HashSet<string> reported = [];

    /// <summary>What the game server calls the offer that the player chose last.</summary>
    public string CheckoutID { get; set; } = "";

    /// <summary>The same of the purchase that went to the checkout last. A deferred one may come long after others were chosen.</summary>
    public string CheckedOutID { get; private set; } = "";

    static GameModel Model => GameModelManager.CurrentGameModel;

    /// <summary>A tag for a new purchase.</summary>
    public static string GetUUID() => Guid.NewGuid().ToString();

    /// <summary>Tells the shop that a purchase has come to nothing.</summary>
    public static void Fail(string textID = FailedText) => EventBus.Instance.OnPaymentFailure(true, false, FailedTitle, textID);

    /// <summary>Whether the character is paying for something, or has paid and does not have it yet.</summary>
    public bool IsOnItsWay(string checkoutID) =>
        reported.Any(tag => PendingPurchase.Load(tag) is { } purchase && purchase.CheckoutID == checkoutID && purchase.BelongsTo(Model));

    public void OnTransactionStateChange(IReadOnlyList<StoreTransaction> report)
    {
        Log.Info($"Transaction Observer: Transaction count {report.Count}");
        foreach (var transaction in report) Handle(transaction);
    }

    void Handle(StoreTransaction transaction)
    {
        Log.Info($"Transaction Observer: {transaction.ID} {transaction.ProductID} {transaction.Tag} {transaction.State}");
        reported.Add(transaction.Tag);
        switch (transaction)
        {
            case { State: StoreTransactionState.Purchasing, Tag: "" }: break;
            case { State: StoreTransactionState.Purchasing }:
                PendingPurchase.Of(Model, CheckoutID, transaction.Tag).Save();
                unannounced.Add(transaction.Tag);
                break;
            case { Tag: "" }:
                Log.Info("Transaction Observer: Remove transaction since tag is empty");
                GiveUp(transaction);
                break;
            case { State: StoreTransactionState.Failed }:
                Log.Info("Transaction Observer: Failed with error " + transaction.Error);
                GiveUp(transaction);
                break;
            // The player need not wait for a payment that comes later.
            case { State: StoreTransactionState.Deferred }:
                Announce(transaction, then: null);
                EventBus.Instance.OnPaymentFailure(true, false, "payment_deferred_title", "payment_deferred_text");
                break;
            case { State: StoreTransactionState.Purchased }: Announce(transaction, () => Queue(transaction)); break;
        }
    }

    void GiveUp(StoreTransaction transaction)
    {
        Finish(transaction);
        if (transaction.Error == StoreTransaction.Cancelled) EventBus.Instance.OnPaymentFailure(false, true, FailedTitle, FailedText);
        else Fail();
    }

    void Finish(StoreTransaction transaction)
    {
        DeviceStore.Service?.Finish(transaction);
        PendingPurchase.Delete(transaction.Tag);
        unannounced.Remove(transaction.Tag);
    }

    /// <param name="then">Runs whatever becomes of the announcement, unless the player has logged out.</param>
    void Announce(StoreTransaction transaction, Action? then)
    {
        if (!unannounced.Remove(transaction.Tag) || OwnPurchase(transaction) is not { } purchase)
        {
            then?.Invoke();
            return;
        }
        string currency = DeviceStore.GetProduct(transaction.ProductID)?.CurrencyCode ?? "";
        var request = new ShopPreCheckoutRequest(PaymentPlatformID.Android, purchase.CheckoutID, currency, transaction.Tag);
        request.Ended = _ =>
        {
            if (!request.IsIgnored) then?.Invoke();
        };
        request.Execute();
    }

    void Queue(StoreTransaction transaction)
    {
        transactionsToHandle.RemoveAll(waiting => waiting.ID == transaction.ID);
        transactionsToHandle.Add(transaction);
        CheckPendingTransactions();
    }

    /// <summary>Sends the next one that can be sent, as soon as no other checkout is under way. After a logout the store reports them again.</summary>
    void CheckPendingTransactions()
    {
        while (transactionsToHandle is [var next, ..])
        {
            if (ARequest.Requests.FirstOrDefault(request => request is ShopCheckoutRequest) is { } running)
            {
                running.Ended += _ =>
                {
                    if (running.IsIgnored) transactionsToHandle.Clear();
                    else CheckPendingTransactions();
                };
                return;
            }
            transactionsToHandle.RemoveAt(0);
            if (OwnPurchase(next) is { } purchase) BeginCheckout(next, purchase);
        }
    }

    /// <summary>None for one of another character, which stays open for him.</summary>
    static PendingPurchase? OwnPurchase(StoreTransaction transaction) =>
        PendingPurchase.Load(transaction.Tag) is { } purchase && purchase.BelongsTo(Model) ? purchase : null;

    void BeginCheckout(StoreTransaction transaction, PendingPurchase purchase)
    {
        var product = DeviceStore.GetProduct(transaction.ProductID);
        if (product == null || transaction.PurchaseData == "")
        {
            Log.Error($"Store purchase: Can't send webrequest, no product or no receipt for '{transaction.ProductID}'");
            Fail();
            return;
        }
        CheckedOutID = purchase.CheckoutID;
        new ShopCheckoutRequest
        {
            Platform = PaymentPlatformID.Android,
            ProductID = purchase.CheckoutID,
            Signature = PurchaseProof.Write(transaction, product, Model.PlayerIDString),
            TransactionUUID = transaction.Tag,
            OnCheckoutRequestCompleted = response => OnCheckoutResponse(response, transaction, product),
            OnNetworkErrorResponseAction = () => Fail(UnconfirmedText),
        }.Execute();
    }

    void OnCheckoutResponse(IAPCheckoutResponse? response, StoreTransaction transaction, StoreProduct product)
    {
        Model.Payment.ForceCatalogUpdate = true;
        if (response is not { success: true })
        {
            Fail();
            Log.Error("Store purchase: " + (response == null ? "No Checkout Response received!" : "Web request failed with response " + response.message));
            return;
        }
        Log.Info("Store purchase: Web request succeeded with response " + response.message);
        PushAnalyticsManager.SendPurchaseData(product.PlatformID, product.PriceText, product.CurrencyCode);
        if (Model is { Payment.LastBoughStarterPack: FortressPack, Players.Own.Level: FortressLevel }) new TrackAttributionCommand("fortress_pack").Execute();
        Finish(transaction);
        PollingSystem.WaitingForPaymentResponse = true;
    }
}
