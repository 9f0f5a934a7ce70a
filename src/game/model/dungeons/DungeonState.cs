/*
 * Names a dungeon's states; for sorting, ToOrderIndex replaces these numbers.
 */
namespace KestroGames.Varnquist.DungeonModel;

public enum DungeonState
{
    None = 0,
    Closed = 1,
    Open = 2,
    Done = 3,
    ClosedForToday = 4,
    Unavailable = 5,
    Opening = 6,
    ComingSoon = 7,
}
