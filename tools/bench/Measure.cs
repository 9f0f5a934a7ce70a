using System.Diagnostics;
using KestroGames.Varnquist.Stage;

namespace KestroGames.Varnquist.Bench;

/// <summary>The ways in which figures take their times, all in milliseconds.</summary>
static class Measure
{
    public static double Time(Action work)
    {
        long start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    public static double Median(int runs, Func<double> run) => Enumerable.Range(0, runs).Select(_ => run()).Order().ElementAt(runs / 2);

    /// <summary>What one of the next frames costs on average.</summary>
    /// <param name="prepare">Called before each frame, with its number.</param>
    public static double MeanFrame(PlayedClient client, int frames, Action<int>? prepare = null) => Time(() =>
    {
        for (int frame = 0; frame < frames; frame++)
        {
            prepare?.Invoke(frame);
            client.Host.Frame();
        }
    }) / frames;

    /// <summary>The same for the frames that follow an example state.</summary>
    public static double MeanFrame(string screen, string state, int frames)
    {
        using var client = new PlayedClient { Host = { DrawsEveryFrame = true } };
        States.Show(screen, state, client);
        return MeanFrame(client, frames);
    }
}
