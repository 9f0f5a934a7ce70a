using System.Diagnostics;
using KestroGames.Engine;
using KestroGames.Varnquist.ScrapbooksModel;
using KestroGames.Varnquist.Stage;

namespace KestroGames.Varnquist.Bench;

static class RecordFigures
{
    const int Frames = 100;

    /// <summary>While the list of heroes flies from its end to its top.</summary>
    [Figure("ranking.frame", "ms", Limit = 8, IsSlow = true)]
    static double Flinging()
    {
        using var client = new PlayedClient().Enter().EnterHall();
        var list = Main.Root.GetAllBelow<RecyclingList>().First(list => list.Running);
        return Measure(client, frame => list.VerticalNormalizedPosition = (float)frame / Frames);
    }

    /// <summary>While pages of items turn one after the other.</summary>
    [Figure("album.frame", "ms", Limit = 12, IsSlow = true)]
    static double Turning()
    {
        using var client = new PlayedClient().EnterLibrary().OpenAlbum(ScrapbookVolumeType.Weapons, ScrapbookChapterType.WarriorWeapons);
        var book = LibraryPlay.Book;
        return Measure(client, _ => book.FlipRight());
    }

    static double Measure(PlayedClient client, Action<int> act)
    {
        client.Host.DrawsEveryFrame = true;
        long start = Stopwatch.GetTimestamp();
        for (int frame = 0; frame < Frames; frame++)
        {
            act(frame);
            client.Host.Frame();
        }
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;
    }
}
