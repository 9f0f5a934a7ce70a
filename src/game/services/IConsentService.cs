namespace KestroGames.Varnquist.Services;

/// <summary>The service that asks players which other services may know of them.</summary>
public interface IConsentService
{
    /// <summary>Both actions run on the main thread: once when it is ready, and each time its notice was closed.</summary>
    void Start(string apiKey, string noticeID, string language, Action ready, Action noticeClosed);

    bool ShouldGetConsent { get; }
    void ShowNotice();
    void Reset();
    void SetLanguage(string language);
    bool IsEnabled(string vendor);
}
