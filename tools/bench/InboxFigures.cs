/*
 * Times 120 frames of a scrolling battle list.
 */
using KestroGames.Varnquist.Stage;

namespace KestroGames.Varnquist.Bench;

static class InboxFigures
{
    /// <summary>200 battles scroll by, beside a character sheet.</summary>
    [Figure("inbox.frame", "ms", Limit = 12, IsSlow = true)]
    static double Scrolling()
    {
        const int Frames = 120;
        using var client = new PlayedClient { Host = { DrawsEveryFrame = true } };
        States.Show("Inbox", "battles", client);
        var list = MailPlay.ShownList;
        // Falls from 1 at frame 0 to 1/120 at frame 119; without the cast, integer division would
        // keep it at 1.
        return Measure.MeanFrame(client, Frames, frame => list.VerticalNormalizedPosition = 1 - (float)frame / Frames);
    }
}
