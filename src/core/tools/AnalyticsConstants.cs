namespace KestroGames.Core.Tools;

/// <summary>Names of analytics events.</summary>
public static class AnalyticsConstants
{
    public const string appstart_startlangload = "appstart:startlangload";
    public const string appstart_finishlangload = "appstart:finishlangload";
    public const string appstart_startmanifestload = "appstart:startmanifestload";
    public const string appstart_finishmanifestload = "appstart:finishmanifestload";
}
