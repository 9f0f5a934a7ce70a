/*
 * Measures first openings by starting the bench again as a program of its own. There Visit plays
 * through the screens and prints one number per visit; here Run takes the largest, and the figure
 * is the median of three runs. The warm figure shares one cache among its runs, the cold one asks
 * for a cache per run.
 */
using System.Diagnostics;
using System.Globalization;
using KestroGames.Content;
using KestroGames.Core.UI;
using KestroGames.Engine;
using KestroGames.Varnquist.Models;
using KestroGames.Varnquist.Stage;
using KestroGames.Varnquist.View.Components;
using KestroGames.Varnquist.View.UIActions;

namespace KestroGames.Varnquist.Bench;

/// <summary>The longest frame while tavern, arena and a fight open for the first time in a run, at 1920 x 1080 and at the window's pace.</summary>
static class OpenFigures
{
    public const string Option = "--first-visits";

    const int Runs = 3;
    const double WatchedSeconds = 4;

    [Figure("open.stall", "ms", Limit = 80, IsSlow = true)]
    static double Warm() => StartFigures.WithCache(cache =>
    {
        // Fills the cache; its result is dropped.
        Run(cache);
        return Measure.Median(Runs, () => Run(cache));
    });

    /// <summary>No picture of theirs lies on disk.</summary>
    [Figure("open.stall.cold", "ms", Limit = 150, IsSlow = true)]
    static double Cold() => Measure.Median(Runs, () => StartFigures.WithCache(Run));

    /// <summary>One run; prints the longest frame of each visit.</summary>
    public static void Visit(string cache)
    {
        using var client = new PlayedClient(size: (1920, 1080));
        ContentSource.Current = new GameContent(cache);
        client.Enter(level: 20).CloseDialogs();
        client.Host.DrawsEveryFrame = true;
        client.Host.Run(seconds: 1);
        client.Host.Patience = WindowHost.Patience;
        Web.RoutesInFrame = false;
        // Lets the town settle without printing, since Run counts every printed line as a visit.
        Watch(client, ScreenType.Town, () => { });
        Console.WriteLine(Watch(client, ScreenType.Tavern, () => Features.Open(NavigationSection.Adventure)));
        Console.WriteLine(Watch(client, ScreenType.Arena, () => Features.Open(NavigationSection.Arena)));
        // This click leaves the arena as the current screen; the okButton pressed next leads to
        // the fight.
        Console.WriteLine(Watch(client, ScreenType.Arena, () => Main.Root.GetBelow<OpponentComponent>()!.OnFightOpponentClicked()));
        Console.WriteLine(Watch(client, ScreenType.Fight, () => PlayedClient.OnTop.Object.Find("okButton")!.Get<KestroButton>()!.Click.Invoke()));
    }

    static double Watch(PlayedClient client, ScreenType screen, Action open)
    {
        double longest = 0;
        var step = TimeSpan.FromSeconds(client.Host.Step);
        Main.Post(open);
        // Counts steps, not real time, so slow frames don't shorten the visit: a step of 0.02 s
        // gives about 200 frames.
        for (double seen = 0; seen < WatchedSeconds; seen += step.TotalSeconds)
        {
            long start = Stopwatch.GetTimestamp();
            client.Host.Frame();
            var taken = Stopwatch.GetElapsedTime(start);
            longest = Math.Max(longest, taken.TotalMilliseconds);
            // Sleeps off the rest of the step outside the measured time; a frame that overran is
            // followed at once.
            if (taken < step) Thread.Sleep(step - taken);
        }
        // The exception ends the program with a failure code, on which OwnProgram.Run throws in
        // the measuring one.
        return PlayedClient.Screen == screen ? longest : throw new InvalidOperationException($"{screen} did not open");
    }

    static double Run(string cache) => OwnProgram.Run(Option, cache).Max(line => double.Parse(line, CultureInfo.InvariantCulture));
}
