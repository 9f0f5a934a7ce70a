/*
 * Writes analytics calls to the log as coloured, readable lines and passes them to Service when
 * tracking is allowed. Each call fills the shared builder, starting with Line and ending in
 * WriteLine, and only then reaches the service. Design events first pass IsDue, which drops a
 * limited name that was already used. Service and Build must be set before InitAnalytics, which
 * fixes the flag and starts the service. All state is static and without a lock, so two threads
 * logging at once would mix their text in the builder.
 */
namespace KestroGames.Core.Tools;

/// <summary>The one gate to the analytics service. Every call leaves a line in the log; it reaches the service only when tracking is allowed.</summary>
public static class VQAnalytics
{
    const string LineBreak = "\n\t", NextArgument = ", \n\t";

    /// <summary>
    /// The class name at the start of a line takes one of the last two colours, which shows whether
    /// tracking was allowed when the line was built.
    /// </summary>
    static readonly Color white = Color.White, allowedColor = new(1, 0, 1), forbiddenColor = new(0, 1, 1);
    /// <summary>
    /// One set for each limited frequency, holding the names already used. They differ in when they
    /// are emptied: only by Forget, also on a restart, or also on a logout.
    /// </summary>
    static readonly HashSet<string> OneTimeEvents = [], GameSessionEvents = [], CharacterSessionEvents = [];
    /// <summary>
    /// Used again for each line to spare allocations. Its content is valid only from Line to
    /// WriteLine, so no other line may be begun in between.
    /// </summary>
    static readonly StringFast builder = new(32);

    /// <summary>
    /// True only if a service was present at InitAnalytics. The calls on Service rely on this
    /// without a null check, so Service must not be set to null while it is true.
    /// </summary>
    static bool trackingAllowed;

    /// <summary>None: events are only logged.</summary>
    public static IAnalyticsService? Service { get; set; }

    /// <summary>The program's version, for the service.</summary>
    public static string Build { get; set; } = "";

    public static void InitAnalytics(bool canTrack)
    {
        // Must come before the first line, whose colour depends on the flag.
        trackingAllowed = canTrack && Service != null;
        Line().Append(trackingAllowed ? "Tracking activated" : "Tracking deactivated only logs");
        WriteLine();
        Initialize();
        // Follows Initialize, so the service has started by then. A second InitAnalytics does not
        // repeat the event, as its name stays in OneTimeEvents until Forget.
        if (trackingAllowed) NewDesignEvent(AnalyticsConstants.appstart_start, (float)Time.Real, TrackingFrequencyType.GameSessionIgnoreRestart);
    }

    /// <summary>
    /// Does nothing until InitAnalytics has allowed tracking; after that, each call starts the
    /// service again.
    /// </summary>
    public static void Initialize()
    {
        if (trackingAllowed) Service!.Start(Build);
    }

    public static void NewDesignEvent(string name, float value, TrackingFrequencyType frequency = TrackingFrequencyType.Always) => Send(name, value, frequency);

    /// <summary>
    /// Passes null and not 0, so that the service can tell a missing value from a real zero.
    /// </summary>
    public static void NewDesignEvent(string name, TrackingFrequencyType frequency = TrackingFrequencyType.Always) => Send(name, null, frequency);

    public static void NewWarningEvent(string text1, string text2) => Send(AnalyticsSeverity.Warning, $"{text1} {text2}");
    public static void NewErrorEvent(string text1, string text2) => Send(AnalyticsSeverity.Error, $"{text1} {text2}");

    public static void NewProgressionStartEvent(string level1, string level2, string level3, int value) =>
        Send(ProgressionStatus.Start, level1, level2, level3, value);
    public static void NewProgressionFailEvent(string level1, string level2, string level3, int value) =>
        Send(ProgressionStatus.Fail, level1, level2, level3, value);
    public static void NewProgressionCompleteEvent(string level1, string level2, string level3, int value) =>
        Send(ProgressionStatus.Complete, level1, level2, level3, value);

    public static void SetCustomDimension01(string dimension) => SetCustomDimension(1, dimension);
    public static void SetCustomDimension02(string dimension) => SetCustomDimension(2, dimension);
    public static void SetCustomDimension03(string dimension) => SetCustomDimension(3, dimension);

    public static void SetCustomId(string userId)
    {
        Line("SetCustomId").Argument("userId").Append(userId);
        EndLine();
        if (trackingAllowed) Service!.SetCustomId(userId);
    }

    public static void StartSession()
    {
        Line().Append("StartSession()");
        WriteLine();
        if (trackingAllowed) Service!.StartSession();
    }

    public static void EndSession()
    {
        Line().Append("EndSession()");
        WriteLine();
        if (trackingAllowed) Service!.EndSession();
    }

    public static void OnLogout() => CharacterSessionEvents.Clear();

    /// <summary>
    /// Leaves OneTimeEvents alone, so events under GameSessionIgnoreRestart are not sent again
    /// after a restart.
    /// </summary>
    public static void OnRestart()
    {
        GameSessionEvents.Clear();
        CharacterSessionEvents.Clear();
    }

    /// <summary>Limited events count as sent, whether or not tracking is allowed.</summary>
    static bool IsDue(string name, TrackingFrequencyType frequency) => frequency switch
    {
        TrackingFrequencyType.CharacterSession => CharacterSessionEvents.Add(name),
        TrackingFrequencyType.GameSession => GameSessionEvents.Add(name),
        TrackingFrequencyType.GameSessionIgnoreRestart => OneTimeEvents.Add(name),
        _ => true,
    };

    static void Send(string name, float? value, TrackingFrequencyType frequency)
    {
        // Stands before the log as well: a repeated limited event leaves no line and does not
        // reach the service. The test itself records the name, so it must run just once for each
        // event.
        if (!IsDue(name, frequency)) return;
        Line("NewDesignEvent").Argument("eventName").Append(name);
        // Continues the line begun above, as Line returns this same builder. For "login:attempt"
        // with 2 the log reads, without colours, NewDesignEvent( eventName: login:attempt,
        // eventValue: 2), each argument on a line of its own.
        if (value is { } number) builder.Append(NextArgument).Argument("eventValue").Append(number);
        EndLine();
        if (trackingAllowed) Service!.DesignEvent(name, value);
    }

    static void Send(AnalyticsSeverity severity, string message)
    {
        // Warnings appear under NewErrorEvent too; only the severity in the line tells them apart.
        Line("NewErrorEvent").Argument("severity").Append(severity).Append(NextArgument).Argument("message").Append(message);
        EndLine();
        if (trackingAllowed) Service!.ErrorEvent(severity, message);
    }

    static void Send(ProgressionStatus status, string level1, string level2, string level3, int value)
    {
        // The member's name completes the call, so Start gives NewProgressionStartEvent. The value
        // is not logged and goes only to the service.
        Line($"NewProgression{status}Event").Append(level1).Append(':').Append(level2).Append(':').Append(level3);
        EndLine();
        if (trackingAllowed) Service!.ProgressionEvent(status, level1, level2, level3, value);
    }

    static void SetCustomDimension(int number, string value)
    {
        Line($"SetCustomDimension0{number}").Argument("customDimension").Append(value);
        EndLine();
        if (trackingAllowed) Service!.SetCustomDimension(number, value);
    }

    // ---- lines of the log

    static StringFast Line() => builder.Clear().Append(Colored(nameof(VQAnalytics), trackingAllowed ? allowedColor : forbiddenColor)).Append(" - ");

    /// <summary>
    /// Opens a bracket that EndLine closes. Lines begun with the other overload write their own
    /// brackets and end with WriteLine instead.
    /// </summary>
    static StringFast Line(string call) => Line().Append(call).Append('(').Append(LineBreak);

    static StringFast Argument(this StringFast line, string label) => line.Append(Colored(label, white)).Append(": ");

    static void EndLine()
    {
        builder.Append(')');
        WriteLine();
    }

    static void WriteLine() => Log.Info(builder.ToString());

    static string Colored(string text, Color color) => $"<color=#{color.ToHex()}>{text}</color>";

    public static void Forget()
    {
        OneTimeEvents.Clear();
        // Empties the two remaining sets. With the names gone, limited events are due again; Build
        // keeps its value, but Service has to be assigned anew before the next InitAnalytics.
        OnRestart();
        trackingAllowed = false;
        Service = null;
    }
}
