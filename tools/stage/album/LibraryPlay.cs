/*
 * Leads a client into the library and on to a table of contents or an album page. EnterLibrary
 * logs in and fills the collection before it visits, so the library opens on the finished numbers.
 * OpenContents needs the library on show.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>Ways through the library and its books.</summary>
public static class LibraryPlay
{
    public static BookView Book => Main.Root.GetBelow<BookView>()!;

    /// <param name="percent">Of the collection and the legendary items.</param>
    public static PlayedClient EnterLibrary(this PlayedClient client, int level = 40, int percent = 50, int achievements = 30)
    {
        client.Enter(level: level);
        client.Bless("album", percent);
        client.Bless("achieve", achievements);
        return client.CloseDialogs().Visit(NavigationSection.ScrapbookLibrary);
    }

    public static PlayedClient OpenContents(this PlayedClient client, ScrapbookEncyclopediaType book)
    {
        // Single throws unless exactly one running card has this type.
        Main.Root.GetAllBelow<ScrapbookEncyclopediaCard>().Single(card => card.Running && card.Type == book).OnCardClicked();
        client.Host.Run(seconds: 0.5);
        return client;
    }

    public static PlayedClient OpenAlbum(this PlayedClient client, ScrapbookVolumeType volume, ScrapbookChapterType chapter)
    {
        // Volumes without an arm of their own, such as Weapons or Monster, belong to the
        // collection.
        var book = volume switch
        {
            ScrapbookVolumeType.Achievement => ScrapbookEncyclopediaType.Achievements,
            ScrapbookVolumeType.Legendary => ScrapbookEncyclopediaType.Legendaries,
            _ => ScrapbookEncyclopediaType.Collection,
        };
        new OpenAlbumCommand(book, volume, chapter).Execute();
        // Await already adds half a second after the album's arrival, so one second passes in all.
        client.Await(ScreenType.Album).Host.Run(seconds: 0.5);
        return client;
    }
}
