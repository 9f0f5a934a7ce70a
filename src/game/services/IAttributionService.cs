namespace KestroGames.Varnquist.Services;

/// <summary>The service that tells through which advertisement a player came.</summary>
public interface IAttributionService
{
    /// <summary>Its name for this device.</summary>
    string Id { get; }

    /// <summary>It heeds the decision that the player's consent left on the device.</summary>
    void Start(string devKey, string storePackage, bool debug);

    void SetUninstallToken(string token);
    void SetCustomerUserId(string userID);
    void Send(string eventName, IReadOnlyDictionary<string, string> values);
}
