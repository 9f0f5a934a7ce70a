using KestroGames.Engine;
using KestroGames.Varnquist.Stage;

namespace KestroGames.Varnquist.Bench;

static class DealerFigures
{
    /// <summary>While the coat scrolls from the packs to the packages during a sale.</summary>
    [Figure("dealer.frame", "ms", Limit = 12, IsSlow = true)]
    static double Scrolling()
    {
        const int Frames = 120, Step = 24;
        using var client = new PlayedClient { Host = { DrawsEveryFrame = true } };
        States.Show("InAppPurchase", "winter sale", client);
        var content = PlayedClient.OnTop.Object.Find("scroller")!.Get<ScrollRect>()!.Content!;
        // The first pass paints the pictures.
        Pass();
        return Pass();

        double Pass() => Measure.MeanFrame(client, Frames, frame => content.AnchoredPosition = new(0, frame * Step));
    }
}
