using System.Diagnostics;
using KestroGames.Varnquist.Stage;

namespace KestroGames.Varnquist.Bench;

static class FightFigures
{
    /// <summary>One frame of a fight with every effect at once: a critical blow in a rage, with sparks, numbers and a shaking ground.</summary>
    [Figure("fight.frame", "ms", IsSlow = true)]
    static double Frame() => Blow((1280, 720));

    public static double Blow((int, int) size)
    {
        const int warming = 2, blow = 42;
        using var client = new PlayedClient(size: size) { Host = { DrawsEveryFrame = true } };
        double last = 0;
        for (int turn = 0; turn <= warming; turn++)
        {
            States.Show("Fight", "everything at once", client);
            // The pictures are there, and the screen before has faded.
            for (int i = 0; i < 6; i++) client.Host.Frame();
            long start = Stopwatch.GetTimestamp();
            for (int i = 0; i < blow; i++) client.Host.Frame();
            last = Stopwatch.GetElapsedTime(start).TotalMilliseconds / blow;
        }
        return last;
    }
}
