/*
 * Names the events of the app's start, so that all callers report a step under the same text.
 * Loading steps come as a start and a finish name, which must be changed together to remain a
 * pair. As compile-time constants, the values are built into the assemblies that use them.
 */
namespace KestroGames.Core.Tools;

/// <summary>Names of analytics events.</summary>
public static class AnalyticsConstants
{
    public const string appstart_startlangload = "appstart:startlangload";
    public const string appstart_finishlangload = "appstart:finishlangload";
    public const string appstart_startmanifestload = "appstart:startmanifestload";
    public const string appstart_finishmanifestload = "appstart:finishmanifestload";
    /// <summary>
    /// Unlike the other values, this one has no "appstart:" prefix.
    /// </summary>
    public const string appstart_version = "version";
    public const string appstart_startgamesceneload = "appstart:startgamesceneload";
    public const string appstart_finishgamesceneload = "appstart:finishgamesceneload";
    public const string appstart_startconfigload = "appstart:startconfigload";
    public const string appstart_finishconfigload = "appstart:finishconfigload";
    public const string appstart_startserverversionload = "appstart:startserverversionload";
    public const string appstart_finishserverversionload = "appstart:finishserverversionload";
    public const string appstart_openscreen = "appstart:openscreen";
}
