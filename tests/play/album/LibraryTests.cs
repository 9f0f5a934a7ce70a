/*
 * Plays the scrapbook through the client: opening a chapter, turning papers, and going back to the
 * contents and the shelf. Tests build a client, bring it to the library, then act and wait for the
 * expected screen. The tests of page turning and of failed openings start from a chapter entry,
 * while the sweep over the volumes opens albums directly.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>From the shelf into a book, through its pages, and back.</summary>
public class LibraryTests : WithClient
{
    static BookView Book => LibraryPlay.Book;

    /// <summary>
    /// Takes the first chapter entry that is running, so a contents page must already be open; with
    /// none, First throws.
    /// </summary>
    void OpenFirstChapter() => client.Click(Main.Root.GetAllBelow<ScrapbookContentEntry>().First(entry => entry.Running).Object.Find("chapterButton")!);

    /// <summary>
    /// Gives an action one second of game time, so that a turn or a screen change is over before
    /// the next check.
    /// </summary>
    void Do(Action act)
    {
        act();
        client.Host.Run(seconds: 1);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Pages_turn_by_hand_and_by_button_and_the_book_shuts_step_by_step(bool portrait)
    {
        client = new PlayedClient(portrait).EnterLibrary().OpenContents(ScrapbookEncyclopediaType.Collection);
        OpenFirstChapter();
        Do(() => Await(ScreenType.Album));
        // A drag of 40 to the left is too short and leaves paper 1 open; one of 280 turns to paper
        // 2.
        Do(() => client.Host.Drag(Find("rightPage"), new(-40, 0)));
        Assert.Equal(1, Book.CurrentPaper);
        Do(() => client.Host.Drag(Find("rightPage"), new(-280, 0)));
        Assert.Equal(2, Book.CurrentPaper);
        // Going back twice from paper 2 passes the front of the book and comes out at the last
        // paper.
        Do(() => Click("flipLeftButton"));
        Do(() => Click("flipLeftButton"));
        Assert.Equal(Book.LastPaper, Book.CurrentPaper);

        Click("backToContentsButton");
        Do(() => Await(ScreenType.ScrapbookLibrary));
        Assert.True(IsShown("contentsView"));
        Do(() => client.Host.Press(Key.Escape));
        Assert.Equal((ScreenType.ScrapbookLibrary, false), (Screen, IsShown("contentsView")));
    }

    [Theory]
    [EveryFault("PlayerPollScrapbook")]
    public void A_chapter_that_fails_to_open_can_be_picked_again_and_shut_without_asking(string command, FaultKind fault)
    {
        client = new PlayedClient().EnterLibrary().OpenContents(ScrapbookEncyclopediaType.Achievements);
        Suffer(command, fault, OpenFirstChapter);
        // A late answer still opens the chapter by itself; after other faults it has to be picked
        // again.
        if (fault != FaultKind.Late) OpenFirstChapter();
        Do(() => Await(ScreenType.Album));

        // Should shutting the book send this command, its answer would be lost; Escape has to
        // reach the library all the same.
        client.World.Control.Fail(command, FaultKind.Lost);
        client.Host.Press(Key.Escape);
        Await(ScreenType.ScrapbookLibrary);
    }

    [Fact]
    public void Every_page_of_every_volume_can_be_shown()
    {
        client = new PlayedClient().EnterLibrary(percent: 100);
        foreach (var (volume, chapters) in ScrapbookHelper.ChapterOrder)
        {
            // Keeps the first chapter of each kind, epic or not, so a volume is opened at most
            // twice.
            foreach (var edition in chapters.DistinctBy(chapter => chapter.IsEpic()))
            {
                client.OpenAlbum(volume, edition);
                for (int paper = Book.FirstPaper; paper <= Book.LastPaper; paper++)
                {
                    Book.ShowPaper(paper);
                    Assert.DoesNotContain(Book.Object.GetAllBelow<RichText>(), text => text.Running && text.PlainText.StartsWith('['));
                }
                Click("backToContentsButton");
                Await(ScreenType.ScrapbookLibrary);
            }
        }
    }
}
