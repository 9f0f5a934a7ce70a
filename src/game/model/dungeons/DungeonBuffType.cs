/*
 * Numbers buffs and debuffs in one range that fits a byte; 0 is none and also the default value.
 */
namespace KestroGames.Varnquist.DungeonModel;

/// <summary>Buffs are numbered from 1, debuffs from 101.</summary>
public enum DungeonBuffType : byte
{
    None = 0,
    Greed = 1,
    OneHitWonder = 2,
    Masquerade = 3,
    TrapDefuser = 4,
    Crowbar = 5,
    Magnet = 6,
    Potion = 7,
    HealOverTime = 8,
    BrokenArmor = 101,
    Poisoned = 102,
    OpenShoelace = 103,
    Modesty = 104,
    TwoLeftHands = 105,
}
