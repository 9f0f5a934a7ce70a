using KestroGames.Core.Loca;
using KestroGames.Core.UI;
using KestroGames.Varnquist.Models;
using KestroGames.Varnquist.Stage;
using KestroGames.Varnquist.View.Components;
using KestroGames.Varnquist.View.Screens;
using KestroGames.Varnquist.View.UIActions;

namespace KestroGames.Varnquist.Bench;

static class OptionsFigures
{
    /// <summary>From the click to the first picture of the options, whose pictures have been painted before.</summary>
    [Figure("options.open", "ms", Limit = 300, IsSlow = true)]
    static double Open()
    {
        using var client = new PlayedClient();
        client.Enter().Visit(NavigationSection.Options).Visit(NavigationSection.Arena);
        return Measure.Time(() =>
        {
            Features.Open(NavigationSection.Options);
            client.Host.Until(() => ScreenManager.Instance!.IsOpen(ScreenType.Options), what: "the options");
        });
    }

    /// <summary>From the click on a language that was never read to the first picture in it.</summary>
    [Figure("options.language", "ms", Limit = 300, IsSlow = true)]
    static double ChooseLanguage()
    {
        using var client = new PlayedClient();
        client.Enter().OpenOptions(SettingsTab.Language);
        client.Host.DrawsEveryFrame = true;
        client.Host.Frame();
        var tiles = PlayedClient.OnTop.Object.GetAllBelow<FlagTile>().Where(tile => tile.Code != LocaProvider.CurrentLanguage).ToArray();
        int next = 0;
        return Measure.Median(tiles.Length, () => Measure.Time(() => client.Host.Click(tiles[next++].Object)));
    }
}
