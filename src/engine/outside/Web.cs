using System.Collections.Concurrent;
using System.Security.Cryptography.X509Certificates;

namespace KestroGames.Engine;

/// <summary>Requests to the network, and to hosts inside the program.</summary>
public static class Web
{
    /// <summary>Bytes of the longest answer, unless its request says otherwise.</summary>
    public const int LongestAnswer = 32 << 20;

    static readonly ConcurrentDictionary<string, WebRoute> routes = new(StringComparer.OrdinalIgnoreCase);
    static readonly List<WebCall> underWay = [];
    static Network? network;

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

    /// <summary>From now on only certificates of this authority count, as for a server that a test has set up.</summary>
    public static void TrustOnly(X509Certificate2 authority)
    {
        network?.Dispose();
        network = new(authority);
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

    static async Task Fetch(WebCall call, Uri address) => call.Arrive(await (network ??= new()).Fetch(call.Request, address).ConfigureAwait(false));

    public static void Forget()
    {
        foreach (var route in routes.Values) route.Close();
        routes.Clear();
        underWay.Clear();
        network?.Dispose();
        network = null;
        RoutesInFrame = false;
    }
}
