using System.Diagnostics;
using KestroGames.Core.UI;
using KestroGames.Varnquist.Preview;
using KestroGames.Varnquist.View.Screens;
using KestroGames.Varnquist.View.UIActions;

namespace KestroGames.Varnquist.Bench;

static class TavernFigures
{
    /// <summary>From the click in the town to the tavern's first picture, for the first time since the start. On a machine that has never
    /// shown the tavern, a second run tells the usual time: by then its pictures are painted.</summary>
    [Figure("tavern.open", "ms", IsSlow = true)]
    static double Open()
    {
        using var client = new PlayedClient().Enter(level: 20);
        client.Host.DrawsEveryFrame = true;
        client.Host.Run(seconds: 3);
        ScreenManager.Instance!.CloseCurrentDialog(callRefocus: true, isOpeningNewDialog: false); // congratulations on the level
        client.Host.Run(seconds: 3);
        var watch = Stopwatch.StartNew();
        new OpenTavernCommand(forceOpenTavern: false).Execute();
        do client.Host.Frame();
        while (ScreenManager.Instance!.CurrentScreen is not TavernScreen { Visible: true }); // drawn at the end of that frame
        return watch.Elapsed.TotalMilliseconds;
    }
}
