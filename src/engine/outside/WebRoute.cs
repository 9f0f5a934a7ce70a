/*
 * Turns a request into an answer by calling the handler, either through Main.Post or on one
 * background thread that empties a queue in order.
 */
using System.Collections.Concurrent;

namespace KestroGames.Engine;

/// <summary>Hosts answered inside the program, one request at a time.</summary>
sealed class WebRoute(string ending, Func<WebRequest, WebAnswer> handler)
{
    readonly BlockingCollection<WebCall> waiting = [];
    Thread? worker;

    public string Ending { get; } = ending;

    public void Serve(WebCall call, bool inFrame)
    {
        if (inFrame)
        {
            Main.Post(() => Answer(call));
            return;
        }
        // The thread starts with the first queued call, so a route served only in frame has none.
        if (worker == null)
        {
            worker = new Thread(Work) { IsBackground = true, Name = Ending };
            worker.Start();
        }
        waiting.Add(call);
    }

    /// <summary>
    /// Calls already queued are still answered, then the worker's loop ends; adding another throws.
    /// </summary>
    public void Close() => waiting.CompleteAdding();

    void Work()
    {
        foreach (var call in waiting.GetConsumingEnumerable()) Answer(call);
    }

    void Answer(WebCall call)
    {
        try
        {
            call.Arrive(handler(call.Request));
        }
        catch (Exception e)
        {
            Log.Exception(Ending, e);
            // A throwing handler becomes status 500, so the caller needn't wait for the timeout
            // and the worker goes on.
            call.Arrive(WebAnswer.Of("", 500));
        }
    }
}
