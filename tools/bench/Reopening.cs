using System.Diagnostics;
using KestroGames.Engine;
using KestroGames.Varnquist.Stage;
using KestroGames.Varnquist.View.UIActions;

namespace KestroGames.Varnquist.Bench;

static class Reopening
{
    const int TimeToKeepPictures = 2000;

    /// <summary>From the click in the town to the first picture of a place whose pictures all lie on disk, and none in memory.</summary>
    public static double Milliseconds(PlayedClient client, Action open, Func<bool> isShown)
    {
        client.Host.DrawsEveryFrame = true;
        Enter();
        Thread.Sleep(TimeToKeepPictures);
        new OpenTownCommand().Execute();
        client.Host.Run(seconds: 3);
        Pixels.Drop();
        client.Host.Frame();
        return Enter();

        double Enter()
        {
            var watch = Stopwatch.StartNew();
            open();
            do client.Host.Frame();
            while (!isShown()); // drawn at the end of that frame
            return watch.Elapsed.TotalMilliseconds;
        }
    }
}
