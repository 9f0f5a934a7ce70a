/*
 * Plays a streaming service with one channel, live each day from 18:00 to 22:00 UTC. Handle checks
 * the path, then the headers, and only then lists the streams; outside those hours the list is
 * empty, not an error.
 */
using System.Text.Json;

namespace KestroGames.PracticeWorld;

/// <summary>The service on which people watch others play. Somebody plays Varnquist there every evening.</summary>
static class StreamingService
{
    static readonly TimeOnly begin = new(18, 0), end = new(22, 0);

    /// <summary>
    /// The begin counts and the end does not: 18:00 is live, 22:00 no longer.
    /// </summary>
    public static bool IsLive => TimeOnly.FromDateTime(Clock.Utc).IsBetween(begin, end);

    public static WebAnswer Handle(WebRequest request)
    {
        if (new Uri(request.Address).AbsolutePath != "/helix/streams") return WebAnswer.Of("", 404);
        if (!IsKnown(request)) return WebAnswer.Of(JsonSerializer.Serialize(new { error = "Unauthorized", status = 401, message = "Invalid token" }), 401);
        return WebAnswer.Of(JsonSerializer.Serialize(new { data = Streams() }));
    }

    /// <summary>
    /// A missing Authorization header counts as empty, and "Bearer " with nothing after it is too
    /// short.
    /// </summary>
    static bool IsKnown(WebRequest request) => request.Headers.GetValueOrDefault("Client-ID") == BuildSettings.StreamingClientID
        && request.Headers.GetValueOrDefault("Authorization", "").Length > "Bearer ".Length;

    static object[] Streams()
    {
        // Today's date serves for started_at because the show never runs past midnight.
        var now = Clock.Utc;
        if (!IsLive) return [];
        return
        [
            new
            {
                id = "1",
                user_name = BuildSettings.StreamingChannel,
                type = "live",
                title = "Varnquist",
                viewer_count = 42,
                started_at = now.Date + begin.ToTimeSpan(),
                language = "en"
            }
        ];
    }
}
