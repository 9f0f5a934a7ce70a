/*
 * Puts the badges, large and small, and the art of the album's screens on the shelf under the
 * names they are fetched by.
 */
namespace KestroGames.Content;

/// <summary>The album's book and library, and the medals of its achievements.</summary>
sealed class AlbumShelf : Shelf
{
    public override void Fill()
    {
        // The number is padded to three digits: badge 7 becomes ach_icon_007.
        foreach (int number in Range(1, Badges.Count)) Put($"achievements/ach_icon_{number:000}", Art($"badge/{number}"), twin: false);
        Put("achievements/smallachievementsprites", Data(new { Sprites = Range(1, Badges.Count).Select(number => Art($"badge/{number}/small")) }), twin: false);
        Put($"albumbooksprites{Q}", Rest("album"));
        Put($"scrapbookoverlaysprites{Q}", $"ScrapbookOverlaySprites{Q}", Rest("album"));
        Put($"scrapbooklibrarysprites{Q}", $"ScrapbookLibrarySprites{Q}", Rest("album", new { BookInfoBox = Art("library/lectern") }));
    }
}
