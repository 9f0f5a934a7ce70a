using System.Diagnostics;
using KestroGames.Content;
using KestroGames.Engine;
using KestroGames.Varnquist.ScrapbooksModel;
using KestroGames.Varnquist.Stage;

namespace KestroGames.Varnquist.Bench;

static class RecordFigures
{
    const int Frames = 100, FramesAPage = 20;

    /// <summary>While the list of heroes flies from its end to its top.</summary>
    [Figure("ranking.frame", "ms", Limit = 8, IsSlow = true)]
    static double Flinging()
    {
        using var client = new PlayedClient().Enter().EnterHall();
        var list = Main.Root.GetAllBelow<RecyclingList>().First(list => list.Running);
        return Measure(client, frame => list.VerticalNormalizedPosition = (float)frame / Frames, counts: () => true);
    }

    /// <summary>While pages of items turn, more than one a second. No picture of theirs lies on disk.</summary>
    [Figure("album.frame", "ms", Limit = 12, IsSlow = true)]
    static double Turning() => StartFigures.WithCache(Turn);

    static double Turn(string cache)
    {
        using var client = new PlayedClient();
        ContentSource.Current = new GameContent(cache);
        client.EnterLibrary().OpenAlbum(ScrapbookVolumeType.Weapons, ScrapbookChapterType.WarriorWeapons);
        var book = LibraryPlay.Book;
        return Measure(client, frame =>
        {
            if (frame % FramesAPage == 0) book.FlipRight();
        }, counts: () => book.IsFlipping);
    }

    /// <summary>Frames follow one another at the window's pace, so that work in the background has the time that it has there.</summary>
    static double Measure(PlayedClient client, Action<int> act, Func<bool> counts)
    {
        client.Host.DrawsEveryFrame = true;
        client.Host.Run(seconds: 1);
        var step = TimeSpan.FromSeconds(client.Host.Step);
        var times = new List<double>();
        for (int frame = 1; frame <= Frames; frame++)
        {
            long start = Stopwatch.GetTimestamp();
            act(frame);
            bool isCounted = counts();
            client.Host.Frame();
            var taken = Stopwatch.GetElapsedTime(start);
            if (isCounted) times.Add(taken.TotalMilliseconds);
            if (taken < step) Thread.Sleep(step - taken);
        }
        return times.Average();
    }
}
