/*
 * Gives each sub-event a bit of its own, so one number can carry several at once: 5 is XP with
 * CleaningDay. A new member needs an unused power of two.
 */
namespace KestroGames.Varnquist.SpecialEventModel;

[Flags]
public enum SpecialSubEvent
{
    None = 0,
    XP = 1,
    Gold = 2,
    CleaningDay = 4,
    PetDay = 8,
    Fortress = 16,
    Underworld = 32,
    Witch = 64,
    Hourglass = 128,
    Blacksmith = 256,
    EpicShop = 512,
    EpicAdventure = 1024,
    EpicGamble = 2048,
    FreeBeer = 4096,
    SkipAdventure = 8192,
    LuckyDay = 16384,
    MushroomSale = 32768,
    SeasonalSale = 65536,
    Valentine = 131072,
    BlackGems = 262144,
    ArenaGold = 524288,
}
