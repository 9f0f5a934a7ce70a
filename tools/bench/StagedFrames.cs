using System.Diagnostics;
using KestroGames.Varnquist.Stage;

namespace KestroGames.Varnquist.Bench;

static class StagedFrames
{
    /// <summary>What a frame costs on average, in those that follow an example state.</summary>
    public static double Milliseconds(string screen, string state, int frames)
    {
        using var client = new PlayedClient { Host = { DrawsEveryFrame = true } };
        States.Show(screen, state, client);
        long start = Stopwatch.GetTimestamp();
        for (int i = 0; i < frames; i++) client.Host.Frame();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / frames;
    }
}
