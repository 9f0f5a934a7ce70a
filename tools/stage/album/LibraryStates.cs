/*
 * Shows the library at different levels and degrees of completion, using the steps of LibraryPlay.
 * Each state logs in anew through EnterLibrary, whose defaults are level 40, 50 percent and 30
 * achievements; a state names only the numbers it changes.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>The reading room, the tables of contents, and a page of each kind.</summary>
static class LibraryStates
{
    [State("ScrapbookLibrary", "shelf")]
    static void Shelf(PlayedClient client) => client.EnterLibrary();

    [State("ScrapbookLibrary", "collection")]
    static void Collection(PlayedClient client) => client.EnterLibrary().OpenContents(ScrapbookEncyclopediaType.Collection);

    /// <summary>
    /// A lower level and 12 achievements instead of 30 leave chapters locked.
    /// </summary>
    [State("ScrapbookLibrary", "locked chapters")]
    static void Locked(PlayedClient client) => client.EnterLibrary(level: 10, achievements: 12).OpenContents(ScrapbookEncyclopediaType.Achievements);

    [State("Album", "monsters")]
    static void Monsters(PlayedClient client) => client.EnterLibrary().OpenAlbum(ScrapbookVolumeType.Monster, ScrapbookChapterType.MonsterAdventure);

    [State("Album", "five colours")]
    static void Colours(PlayedClient client) => client.EnterLibrary(percent: 20).OpenAlbum(ScrapbookVolumeType.Weapons, ScrapbookChapterType.WarriorWeapons);

    [State("Album", "epics")]
    static void Epics(PlayedClient client) => client.EnterLibrary().OpenAlbum(ScrapbookVolumeType.Accessories, ScrapbookChapterType.RingsEpic);

    [State("Album", "legendaries")]
    static void Legendaries(PlayedClient client) => client.EnterLibrary().OpenAlbum(ScrapbookVolumeType.Legendary, ScrapbookChapterType.LegendariesTreat);

    [State("Album", "achievements")]
    static void Achievements(PlayedClient client) =>
        client.EnterLibrary().OpenAlbum(ScrapbookVolumeType.Achievement, ScrapbookChapterType.AchievementsGuild);

    [State("Album", "a page curls")]
    static void Curling(PlayedClient client)
    {
        Monsters(client);
        // The pointer stays pressed, which holds the page halfway through its turn. Portrait drags
        // the right page, landscape the book as a whole.
        client.Host.Drag(ScreenManager.IsPortrait ? Main.Root.Find("rightPage")! : LibraryPlay.Book.Object, new(-190, -50), release: false);
        // Makes ShownState run zero seconds instead of one, so the curl is pictured as the drag
        // left it.
        client.IsMoment = true;
    }
}
