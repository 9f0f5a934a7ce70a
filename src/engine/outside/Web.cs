using System.Collections.Concurrent;

namespace KestroGames.Engine;

/// <summary>Requests to the network, and to hosts inside the program.</summary>
public static class Web
{
    static readonly ConcurrentDictionary<string, WebRoute> routes = new(StringComparer.OrdinalIgnoreCase);
    static readonly List<WebCall> underWay = [];
    static readonly HttpClient client = new(new SocketsHttpHandler { PooledConnectionLifetime = TimeSpan.FromMinutes(5) })
    {
        Timeout = Timeout.InfiniteTimeSpan,
    };

    /// <summary>Offscreen hosts run routes inside the frame, so that a played scene repeats exactly.</summary>
    public static bool RoutesInFrame { get; set; }

    /// <summary>Sends a request. <paramref name="done"/> runs exactly once, in a later frame, on the main thread, also after an abort.</summary>
    public static void Send(WebRequest request, Action<WebAnswer> done)
    {
        var call = new WebCall(request, done);
        underWay.Add(call);
        if (!Uri.TryCreate(request.Address, UriKind.Absolute, out var address)) call.Arrive(WebAnswer.Failed($"no address: {request.Address}"));
        else if (RouteFor(address.Host) is { } route) route.Serve(call, RoutesInFrame);
        else _ = Fetch(call, address);
    }

    /// <summary>Answers all hosts with that ending inside the program, each route on a worker of its own; the longest ending wins.
    /// All other hosts go over the network, certificates checked.</summary>
    public static void Route(string hostEnding, Func<WebRequest, WebAnswer> handler)
    {
        if (routes.TryRemove(hostEnding, out var former)) former.Close();
        routes[hostEnding] = new WebRoute(hostEnding, handler);
    }

    /// <summary>Whether the program itself answers for that host.</summary>
    public static bool IsRouted(string host) => RouteFor(host) != null;

    /// <summary>Hands over what has arrived, in order of arrival.</summary>
    internal static void Deliver()
    {
        if (underWay.Count == 0) return;
        foreach (var call in underWay.Where(c => c.IsDue).OrderBy(c => c.DueAt).ToArray())
        {
            underWay.Remove(call);
            Main.Guard(null, call.Deliver);
        }
    }

    static WebRoute? RouteFor(string host) =>
        routes.Values.Where(r => host.EndsWith(r.Ending, StringComparison.OrdinalIgnoreCase)).MaxBy(r => r.Ending.Length);

    static async Task Fetch(WebCall call, Uri address)
    {
        var request = call.Request;
        try
        {
            using var message = new HttpRequestMessage(new HttpMethod(request.Verb.ToString().ToUpperInvariant()), address);
            if (request.Form != null)
            {
                message.Method = HttpMethod.Post;
                message.Content = new FormUrlEncodedContent(request.Form);
            }
            else if (request.Body != null) message.Content = new ByteArrayContent(request.Body);
            foreach (var (name, value) in request.Headers)
                if (!message.Headers.TryAddWithoutValidation(name, value))
                    message.Content?.Headers.TryAddWithoutValidation(name, value);

            using var response = await client.SendAsync(message, request.Cancelled).ConfigureAwait(false);
            var bytes = await response.Content.ReadAsByteArrayAsync(request.Cancelled).ConfigureAwait(false);
            var answer = WebAnswer.Of(bytes, (int)response.StatusCode);
            foreach (var (name, values) in response.Headers.Concat(response.Content.Headers)) answer.Headers[name] = string.Join(", ", values);
            call.Arrive(answer);
        }
        catch (OperationCanceledException)
        {
            call.Arrive(WebAnswer.Failed("aborted"));
        }
        catch (Exception e)
        {
            call.Arrive(WebAnswer.Failed(e.Message));
        }
    }

    public static void Forget()
    {
        foreach (var route in routes.Values) route.Close();
        routes.Clear();
        underWay.Clear();
        RoutesInFrame = false;
    }
}
