/*
 * Selects a book in Scrapbooks.GetBook, together with the epic flag.
 */
namespace KestroGames.Varnquist.ScrapbooksModel;

public enum ScrapbookVolumeType
{
    None = 0,
    Achievement = 1,
    Monster = 2,
    Legendary = 3,
    Weapons = 4,
    Armors = 5,
    Accessories = 6,
}
