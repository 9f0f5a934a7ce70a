/*
 * Numbers containers by group: boxes from 100, barrels from 200, corpses from 300, with chests at
 * both 0 and 600.
 */
namespace KestroGames.Varnquist.DungeonModel;

public enum ContainerType
{
    ChestBronze = 0,
    ChestSilver = 1,
    ChestGold = 2,
    Box1 = 100,
    Box2 = 101,
    Box3 = 102,
    Barrel1 = 200,
    Barrel2 = 201,
    Barrel3 = 202,
    Corpse1 = 300,
    Corpse2 = 301,
    BuffBarrel = 400,
    Mimic = 500,
    ChestHP = 600,
    ChestCurse = 601,
    ChestChallenge = 602,
    ChestFull = 603,
}
