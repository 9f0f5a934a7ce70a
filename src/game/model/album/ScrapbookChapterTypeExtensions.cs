namespace KestroGames.Varnquist.ScrapbooksModel;

public static class ScrapbookChapterTypeExtensions
{
    public static bool HasColors(this ScrapbookChapterType chapter) => default; // shell
    public static bool IsEpic(this ScrapbookChapterType chapter) => default; // shell
    public static bool IsLegendary(this ScrapbookChapterType chapter) => default; // shell
    public static ItemType ToItemType(this ScrapbookChapterType chapter) => default; // shell
    public static bool IsItem(this ScrapbookChapterType chapter) => default; // shell
    public static DungeonType ToDungeonType(this ScrapbookChapterType chapter) => default; // shell
}
