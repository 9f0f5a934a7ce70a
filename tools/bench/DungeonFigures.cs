using System.Diagnostics;
using KestroGames.Varnquist.Stage;

namespace KestroGames.Varnquist.Bench;

static class DungeonFigures
{
    [Figure("dungeons.frame", "ms", IsSlow = true)]
    static double OpeningCard() => FrameOf("DungeonsOverview", "a card opens", frames: 18);

    /// <summary>While one slide pushes the other out, so that every picture is decoded.</summary>
    [Figure("video.frame", "ms", IsSlow = true)]
    static double Film() => FrameOf("VideoPlayer", "playing", frames: 8);

    static double FrameOf(string screen, string state, int frames)
    {
        using var client = new PlayedClient { Host = { DrawsEveryFrame = true } };
        States.Show(screen, state, client);
        long start = Stopwatch.GetTimestamp();
        for (int i = 0; i < frames; i++) client.Host.Frame();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / frames;
    }
}
