namespace KestroGames.Varnquist.App;

partial class Wiring
{
    static void FillServices() => VQAnalytics.Build = AppInfo.FullVersion;
}
