using System.Diagnostics;
using KestroGames.Content;
using KestroGames.Core.UI;
using KestroGames.Engine;
using KestroGames.PracticeWorld;
using KestroGames.Varnquist.Stage;

namespace KestroGames.Varnquist.Bench;

/// <summary>One client at 1920 x 1080 that is led through an example state of every screen. Prints a line for each, and a summary of each round.</summary>
sealed class RoundOfScreens
{
    public const string Summary = "round";

    const int OpeningFrames = 25, UsualFrames = 25;

    /// <summary>Where the first state shows something else than the screen.</summary>
    static readonly Dictionary<ScreenType, string> chosen = new() { [ScreenType.Tavern] = "rich" };

    readonly PlayedClient client = new(size: (1920, 1080)) { Host = { Patience = WindowHost.Patience } };
    readonly Stopwatch sinceFrame = Stopwatch.StartNew();
    readonly HashSet<ScreenType> seen = [];
    readonly int mainThread = Environment.CurrentManagedThreadId;
    ScreenType awaited;
    int framesShown;
    double stall;

    /// <param name="cache">The folder of painted pictures.</param>
    public static void Walk(string cache, int times)
    {
        var round = new RoundOfScreens();
        ContentSource.Current = new GameContent(cache);
        // In the window a worker makes the film; here a frame would.
        FilmServer.Handle(new WebRequest(FilmServer.AddressOf("holiday")));
        round.client.Host.Framed += round.Watch;
        for (int i = 0; i < times; i++) round.VisitAll();
        round.client.Dispose();
    }

    static IEnumerable<ScreenType> Shown => Main.Root.GetAllBelow<AScreen>().Where(screen => screen.Visible).Select(screen => screen.Type);

    static string? StateOf(ScreenType screen) =>
        chosen.GetValueOrDefault(screen) ?? States.Of($"{screen}").FirstOrDefault(state => States.IsPlayed($"{screen}", state));

    static double Megabytes()
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
        return Environment.WorkingSet / (1024.0 * 1024);
    }

    void VisitAll()
    {
        var visits = Enum.GetValues<ScreenType>()
            .Select(screen => (Screen: screen, State: StateOf(screen)))
            .Where(each => each.State != null).Select(each => Visit(each.Screen, each.State!)).ToArray();
        var missed = Enum.GetValues<ScreenType>().Where(screen => StateOf(screen) != null).Except(seen).ToArray();
        if (missed.Length > 0) Console.Error.WriteLine($"not seen in this layout: {string.Join(", ", missed)}");
        Console.WriteLine($"{Summary} {Megabytes():0.0} {visits.Max(visit => visit.Stall):0.0} {visits.Max(visit => visit.Frame):0.0}");
    }

    (double Stall, double Frame) Visit(ScreenType screen, string state)
    {
        awaited = ScreenType.None;
        client.StartOver();
        Web.Route(World.HostEnding, AnswerUncounted);
        awaited = screen;
        framesShown = 0;
        stall = 0;
        States.Show($"{screen}", state, client);
        for (int i = framesShown; i < OpeningFrames; i++) client.Host.Frame();
        double usual = Enumerable.Range(0, UsualFrames).Select(_ => TimeDrawnFrame()).Order().ElementAt(UsualFrames / 2);
        Console.WriteLine($"{screen} stall {stall:0} ms, frame {usual:0.0} ms, {Environment.WorkingSet >> 20} MB");
        return (stall, usual);
    }

    /// <summary>In the window the world has a thread of its own, also for what was asked before the screen began to open.</summary>
    WebAnswer AnswerUncounted(WebRequest request)
    {
        if (Environment.CurrentManagedThreadId != mainThread) return client.World.Handle(request);
        sinceFrame.Stop();
        var answer = client.World.Handle(request);
        sinceFrame.Start();
        return answer;
    }

    /// <summary>Drawn even where nothing moves: the pointer may.</summary>
    double TimeDrawnFrame()
    {
        long start = Stopwatch.GetTimestamp();
        Main.MarkDirty();
        client.Host.Frame();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>Counts from the end of one frame to the end of the next, so that the click between them belongs to it.</summary>
    void Watch()
    {
        var shown = Shown.ToArray();
        seen.UnionWith(shown);
        bool isThere = shown.Contains(awaited) || (ScreenManager.Instance?.IsOpen(awaited) == true && awaited != ScreenType.None);
        bool isOpening = isThere && framesShown < OpeningFrames;
        if (isThere) framesShown++;
        Lap(isOpening);
        // As in the window, nothing moves on while pictures are fetched, and each try is a frame of its own.
        while (client.Host.IsBehind)
        {
            client.Host.Draw();
            Lap(isOpening);
        }
        // The window leaves answers and sounds to its workers.
        client.Host.DrawsEveryFrame = isOpening;
        Web.RoutesInFrame = !isOpening;
    }

    void Lap(bool counts)
    {
        if (counts) stall = Math.Max(stall, sinceFrame.Elapsed.TotalMilliseconds);
        sinceFrame.Restart();
    }
}
