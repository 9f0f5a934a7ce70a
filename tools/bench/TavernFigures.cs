using System.Diagnostics;
using KestroGames.Core.UI;
using KestroGames.Engine;
using KestroGames.Varnquist.Stage;
using KestroGames.Varnquist.View.Screens;
using KestroGames.Varnquist.View.UIActions;

namespace KestroGames.Varnquist.Bench;

static class TavernFigures
{
    const int TimeToKeepPictures = 2000;

    /// <summary>From the click in the town to the tavern's first picture, all of its pictures lying on disk.</summary>
    [Figure("tavern.open", "ms", IsSlow = true)]
    static double Open()
    {
        using var client = new PlayedClient().Enter(level: 20).CloseDialogs();
        client.Host.DrawsEveryFrame = true;
        client.Host.Run(seconds: 3);
        Enter(client);
        Thread.Sleep(TimeToKeepPictures);
        new OpenTownCommand().Execute();
        client.Host.Run(seconds: 3);
        Pixels.Drop();
        client.Host.Frame();
        return Enter(client);
    }

    static double Enter(PlayedClient client)
    {
        var watch = Stopwatch.StartNew();
        new OpenTavernCommand(forceOpenTavern: false).Execute();
        do client.Host.Frame();
        while (ScreenManager.Instance!.CurrentScreen is not TavernScreen { Visible: true }); // drawn at the end of that frame
        return watch.Elapsed.TotalMilliseconds;
    }
}
