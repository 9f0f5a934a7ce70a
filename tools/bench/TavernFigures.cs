using KestroGames.Core.UI;
using KestroGames.Varnquist.Stage;
using KestroGames.Varnquist.View.Screens;
using KestroGames.Varnquist.View.UIActions;

namespace KestroGames.Varnquist.Bench;

static class TavernFigures
{
    /// <summary>From the click in the town to the tavern's first picture, all of its pictures lying on disk.</summary>
    [Figure("tavern.open", "ms", IsSlow = true)]
    static double Open()
    {
        using var client = new PlayedClient().Enter(level: 20).CloseDialogs();
        client.Host.DrawsEveryFrame = true;
        client.Host.Run(seconds: 3);
        return Reopening.Milliseconds(client, () => new OpenTavernCommand(forceOpenTavern: false).Execute(),
            () => ScreenManager.Instance!.CurrentScreen is TavernScreen { Visible: true });
    }
}
