/*
 * Numbers the themes; None doubles as the default and marks that no event is set.
 */
namespace KestroGames.Varnquist.DungeonModel;

/// <summary>Themes of the legendary dungeon.</summary>
public enum IADungeonType
{
    None = 0,
    Treat = 1,
    Vevuzu = 2,
    Wizard = 3,
    Birthday = 4,
    MMO = 5,
    Cthulhu = 6,
    DragonTemple = 7,
    Holiday = 8,
}
