namespace KestroGames.Engine;

/// <summary>Requests to the network, and to hosts inside the program.</summary>
public static class Web
{
    /// <summary>Sends a request. <paramref name="done"/> runs exactly once, in a later frame, on the main thread, also after an abort.</summary>
    public static void Send(WebRequest request, Action<WebAnswer> done) => throw new NotImplementedException();

    /// <summary>Answers all hosts with that ending inside the program, each route on a worker of its own; the longest ending wins.
    /// All other hosts go over the network, certificates checked.</summary>
    public static void Route(string hostEnding, Func<WebRequest, WebAnswer> handler) { }

    /// <summary>Offscreen hosts run routes inside the frame, so that a played scene repeats exactly.</summary>
    public static bool RoutesInFrame { get; set; }

    public static void Forget() { }
}
