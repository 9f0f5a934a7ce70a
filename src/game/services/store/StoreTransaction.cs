namespace KestroGames.Varnquist.Services;

/// <summary>A purchase as the device's store reports it.</summary>
/// <param name="Tag">Ours, given when it began.</param>
public sealed record StoreTransaction(string ID, string ProductID, string Tag, StoreTransactionState State)
{
    /// <summary>The <see cref="Error"/> of a purchase that the player called off.</summary>
    public const string Cancelled = "USER_CANCELED";

    public string Error { get; init; } = "";

    /// <summary>The receipt of a paid one, as JSON.</summary>
    public string PurchaseData { get; init; } = "";
    public string Signature { get; init; } = "";
}
