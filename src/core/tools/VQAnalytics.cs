/*
 * Turns game events into a kind, a text and sometimes a number, which Send logs and, if tracking
 * is allowed, passes to Service. Design events first go through IsDue, which drops a limited name
 * that is already in the set of its frequency. Service must be assigned before InitAnalytics,
 * because that call decides whether it is used. The flag and the sets are static and have no lock.
 */
namespace KestroGames.Core.Tools;

/// <summary>The one gate to the analytics service. Every call leaves a line in the log; it reaches the service only when tracking is allowed.</summary>
public static class VQAnalytics
{
    /// <summary>
    /// Always has no set, as IsDue tests for it before it looks here. Another limited frequency
    /// needs an entry, or the lookup throws.
    /// </summary>
    static readonly Dictionary<TrackingFrequencyType, HashSet<string>> sent = new()
    {
        [TrackingFrequencyType.CharacterSession] = [],
        [TrackingFrequencyType.GameSession] = [],
        [TrackingFrequencyType.GameSessionIgnoreRestart] = [],
    };

    /// <summary>
    /// True only if a service was present at InitAnalytics. Send relies on this without a null
    /// check, so Service must stay set while it is true.
    /// </summary>
    static bool trackingAllowed;

    /// <summary>None: events are only logged.</summary>
    public static IAnalyticsService? Service { get; set; }

    public static void InitAnalytics(bool mayTrack)
    {
        trackingAllowed = mayTrack && Service != null;
        Log.Info($"analytics: {(trackingAllowed ? "Tracking activated" : "Tracking deactivated only logs")}");
        if (!trackingAllowed) return;
        Service!.Start();
        // Comes after Start, so the service is running when it arrives. Its frequency keeps a
        // second InitAnalytics from sending it again until Forget.
        NewDesignEvent(AnalyticsConstants.appstart_start, (float)Time.Real, TrackingFrequencyType.GameSessionIgnoreRestart);
    }

    public static void NewDesignEvent(string name, float value, TrackingFrequencyType frequency = TrackingFrequencyType.Always)
    {
        if (IsDue(name, frequency)) Send("design", name, value);
    }

    public static void NewDesignEvent(string name, TrackingFrequencyType frequency = TrackingFrequencyType.Always)
    {
        if (IsDue(name, frequency)) Send("design", name);
    }

    public static void NewWarningEvent(string text1, string text2) => Send("warning", $"{text1} {text2}");
    public static void NewErrorEvent(string text1, string text2) => Send("error", $"{text1} {text2}");

    /// <summary>
    /// The levels become one text: "a", "b" and "c" are sent as "a:b:c".
    /// </summary>
    public static void NewProgressionStartEvent(string level1, string level2, string level3, int value) => Send("start", $"{level1}:{level2}:{level3}", value);
    public static void NewProgressionFailEvent(string level1, string level2, string level3, int value) => Send("fail", $"{level1}:{level2}:{level3}", value);
    public static void NewProgressionCompleteEvent(string level1, string level2, string level3, int value) => Send("complete", $"{level1}:{level2}:{level3}", value);

    public static void SetCustomDimension01(string dimension) => Send("dimension 1", dimension);
    public static void SetCustomDimension02(string dimension) => Send("dimension 2", dimension);
    public static void SetCustomDimension03(string dimension) => Send("dimension 3", dimension);
    public static void SetCustomId(string userId) => Send("user", userId);

    public static void StartSession() => Send("session", "start");
    public static void EndSession() => Send("session", "end");

    public static void OnLogout() => sent[TrackingFrequencyType.CharacterSession].Clear();

    /// <summary>
    /// Names under GameSessionIgnoreRestart stay, so those events are not repeated after a restart.
    /// </summary>
    public static void OnRestart()
    {
        sent[TrackingFrequencyType.GameSession].Clear();
        OnLogout();
    }

    /// <summary>Limited events count as sent, whether or not tracking is allowed.</summary>
    static bool IsDue(string name, TrackingFrequencyType frequency) => frequency == TrackingFrequencyType.Always || sent[frequency].Add(name);

    static void Send(string kind, string text, double? value = null)
    {
        // The invariant culture keeps a point in 1.5 on any device. Without a value the text ends
        // in a blank, which TrimEnd removes.
        Log.Info(string.Create(CultureInfo.InvariantCulture, $"analytics {kind}: {text} {value}").TrimEnd());
        if (trackingAllowed) Service!.Send(kind, text, value);
    }

    public static void Forget()
    {
        foreach (var names in sent.Values) names.Clear();
        trackingAllowed = false;
        Service = null;
    }
}
