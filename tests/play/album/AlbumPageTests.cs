/*
 * Opens a monster and an achievement volume in German, then looks for text faults and undersized
 * text on each paper from the first to the last, both included.
 */
namespace KestroGames.Varnquist.PlayTests;

/// <summary>Leafs through whole books, of which the example states show one page each.</summary>
public class AlbumPageTests : WithClient
{
    [Theory]
    [InlineData(ScrapbookVolumeType.Monster)]
    [InlineData(ScrapbookVolumeType.Achievement)]
    public void Every_German_caption_fits_its_place(ScrapbookVolumeType volume)
    {
        // Set before the client is created, so that its screens are built in German.
        Preferences.SetText("language", "de");
        client = new PlayedClient().EnterLibrary(level: 250, percent: 100).OpenAlbum(volume, ScrapbookHelper.ChapterOrder[volume][0]);
        var book = LibraryPlay.Book;
        for (int paper = book.FirstPaper; paper <= book.LastPaper; paper++)
        {
            book.ShowPaper(paper);
            client.Host.Run(seconds: 0.1);
            Assert.Empty(TextReview.Faults().Concat(TextReview.TooSmall()));
        }
    }
}
