namespace KestroGames.Varnquist.Services;

/// <summary>The service that tells through which advertisement a player came.</summary>
public interface IAttributionService
{
    /// <summary>Its name for this device.</summary>
    string Id { get; }

    void Start();
    void SetUninstallToken(string token);
    void Send(string userID, string eventName, IReadOnlyDictionary<string, string> values);
}
