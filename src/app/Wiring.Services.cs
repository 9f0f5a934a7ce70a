/*
 * Puts practice versions into the slots of the outside services, and passes on refused
 * preferences, the build and changes of language.
 */
namespace KestroGames.Varnquist.App;

partial class Wiring
{
    /// <summary>What the services outside the game should know of it.</summary>
    static void FillServices()
    {
        NotificationManager.Service = new PracticeNotifications();
        SupportDeskManager.Service = new PracticeSupportDesk();
        ConsentManager.Service = new PracticeConsent();
        DeviceStore.Service = new PracticeStore();
        RewardedVideoManager.Service = new PracticeVideos();
        OfferWallManager.Service = new PracticeOfferWall();
        // LastRefusal is read inside the lambda, so it is the refusal at hand that is told.
        Preferences.OnRefused = () => DataTroubles.Tell(Files.LastRefusal);
        LanguageSettings.IsTranslated = Content.TextFiles.IsWritten;
        VQAnalytics.Build = AppInfo.FullVersion;
        LocaProvider.LanguageChanged += () => ConsentManager.UpdateLanguage(LocaProvider.CurrentLanguage ?? "");
    }
}
