namespace KestroGames.Varnquist.App;

/// <summary>Stands in for the service that asks for consent. At first nothing is allowed and nobody is asked; the question comes on request.</summary>
public sealed class PracticeConsent : IConsentService
{
    const string AllowedKey = "practiceConsent";

    Action? noticeClosed;

    public bool ShouldGetConsent { get; private set; }

    public void Start(string apiKey, string noticeID, string language, Action ready, Action noticeClosed)
    {
        this.noticeClosed = noticeClosed;
        ready();
    }

    public void ShowNotice() => PracticeSheet.Show(LocaProvider.Localize("practice_consent_title"), LocaProvider.Localize("practice_consent_text"),
        new PracticeChoice("practice_allow", () => Decide(true)), new PracticeChoice("practice_consent_refuse", () => Decide(false)));

    public void Reset()
    {
        Preferences.Delete(AllowedKey);
        ShouldGetConsent = true;
    }

    /// <summary>Its notice is written in the game's own texts.</summary>
    public void SetLanguage(string language) { }

    public bool IsEnabled(string vendor) => Preferences.GetInt(AllowedKey) == 1;

    void Decide(bool isAllowed)
    {
        ShouldGetConsent = false;
        Preferences.SetInt(AllowedKey, isAllowed ? 1 : 0);
        Preferences.Save();
        noticeClosed?.Invoke();
    }
}
