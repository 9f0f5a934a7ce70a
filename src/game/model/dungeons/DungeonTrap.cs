/*
 * Numbers the traps of a door, 0 being none.
 */
namespace KestroGames.Varnquist.DungeonModel;

public enum DungeonTrap
{
    None = 0,
    Spear = 1,
    Pendulum = 2,
    Bucket = 3,
    Beartrap = 4,
    Cleaver = 5,
    Hammer = 6,
    Tripwire = 7,
    Woodspear = 8,
    Shark = 9,
}
