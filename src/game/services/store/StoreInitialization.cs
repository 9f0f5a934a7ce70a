namespace KestroGames.Varnquist.Services;

/// <summary>How the start of the device's store went.</summary>
/// <param name="InvalidProductIDs">Products that it does not know.</param>
public sealed record StoreInitialization(IReadOnlyList<string> InvalidProductIDs, string? Error = null);
