/*
 * Numbers the kinds of dungeon enemies; None is 17, so a default value of 0 reads as Generic.
 */
namespace KestroGames.Varnquist.DungeonModel;

public enum DungeonEnemyType
{
    Generic = 0,
    Beast = 1,
    BlackWarrior = 2,
    Deamon = 3,
    Ghost = 4,
    Golem = 5,
    Magician = 6,
    Pixie = 7,
    Rat = 8,
    Spider = 9,
    Undead = 10,
    Witch = 11,
    Boss = 12,
    TV = 13,
    Pig = 14,
    Crow = 15,
    Skeleton = 16,
    None = 17,
    Snake = 18,
}
