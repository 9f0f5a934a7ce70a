namespace KestroGames.Varnquist.Services;

/// <summary>The service that brings messages to a sleeping device and counts events.</summary>
public interface IPushService
{
    /// <summary>All actions run on the main thread. Where messages go is told again whenever it changes.</summary>
    void Start(Action ready, Action<string> newToken, Action<IReadOnlyDictionary<string, string>> message);

    void SetConsent(bool granted);
    void Send(string eventName, IReadOnlyDictionary<string, string> values);
}
