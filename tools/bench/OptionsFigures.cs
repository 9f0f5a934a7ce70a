using KestroGames.Core.UI;
using KestroGames.Varnquist.Models;
using KestroGames.Varnquist.Stage;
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
}
