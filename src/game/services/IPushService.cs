namespace KestroGames.Varnquist.Services;

/// <summary>The service that brings messages to a sleeping device and counts events.</summary>
public interface IPushService
{
    /// <summary>Finds out whether the device has all it needs. The answer may come on another thread: nothing, or what is wrong.</summary>
    void CheckDependencies(Action<string?> done);

    /// <summary>Where messages go is told again whenever it changes. Messages come on the main thread.</summary>
    void Listen(Action<string> newToken, Action<PushMessage> message);

    /// <summary>The answer may come on another thread.</summary>
    void RequestToken(Action<string> done);

    void SetConsent(bool granted);
    void Send(string eventName, IReadOnlyDictionary<string, string> values);
}
