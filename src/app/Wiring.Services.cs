namespace KestroGames.Varnquist.App;

partial class Wiring
{
    /// <summary>What the services outside the game should know of it.</summary>
    static void FillServices()
    {
        VQAnalytics.Build = AppInfo.FullVersion;
        LocaProvider.LanguageChanged += () => ConsentManager.UpdateLanguage(LocaProvider.CurrentLanguage ?? "");
    }
}
