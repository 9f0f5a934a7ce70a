using System.Diagnostics;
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
        long start = Stopwatch.GetTimestamp();
        for (int i = 0; i < Frames; i++)
        {
            list.VerticalNormalizedPosition = 1 - (float)i / Frames;
            client.Host.Frame();
        }
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;
    }
}
