/*
 * Fixed numbers for what can be unlocked; they arrive from the server, so renumbering a member
 * would misread its messages.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>Features the server unlocks one by one.</summary>
public enum UnlockType
{
    None = 0,
    WheelOfFortune = 2,
    Toilet = 3,
    Underworld = 4,
    ScrapbookLibrary = 5,
    HolyGrail = 6,
    Doll = 7,
    PetNest = 20,
    Pet = 21,
    /// <summary>
    /// Unlock.IsDungeonUnlock tests the range from here to SandstormDungeon, so a value placed
    /// between them counts as a dungeon.
    /// </summary>
    Dungeon = 30,
    ShadowDungeon = 31,
    SinglePortal = 32,
    TrainingCampDungeon = 33,
    SandstormDungeon = 34,
    DailyTasks = 40,
    Frame = 50,
    FirstBeerFree = 100,
    Fortress = 1000,
    Witch = 1001,
    Blacksmith = 1002,
    IdleGame = 1003,
    Companions = 1005,
    DiceGame = 1006,
}
