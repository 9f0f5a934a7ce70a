/*
 * Numbers the ambient sounds without gaps from 0 to 23. The first six have plain names, and the
 * others carry a prefix that groups them, such as Wizard or Holiday.
 */
namespace KestroGames.Varnquist.DungeonModel;

public enum DungeonAmbientSoundType
{
    Drip = 0,
    Knock = 1,
    Rustle = 2,
    Scratch = 3,
    Bat = 4,
    Creak = 5,
    Vevuzu_Hohoho = 6,
    Vevuzu_Bells = 7,
    Wizard_Bells = 8,
    Wizard_Egg = 9,
    Wizard_Bunny = 10,
    MMO_ChildrenChoir = 11,
    MMO_JingleBells = 12,
    MMO_SnowSteps = 13,
    Cthulhu_Cape = 14,
    Cthulhu_Horror = 15,
    Cthulhu_Tentacle = 16,
    DragonTemple_Egg = 17,
    DragonTemple_Screams = 18,
    DragonTemple_Rabbit = 19,
    Holiday_IceCubes = 20,
    Holiday_SeaGull = 21,
    Holiday_Straw = 22,
    Holiday_Ukulele = 23,
}
