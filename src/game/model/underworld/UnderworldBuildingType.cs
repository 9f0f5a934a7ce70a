/*
 * Numbers the buildings; Underworld reads its lists at the value minus 1, so the order must match.
 */
namespace KestroGames.Varnquist.UnderworldModel;

public enum UnderworldBuildingType
{
    None = 0,
    HeartOfDarkness = 1,
    UnderworldGate = 2,
    GoldPit = 3,
    SoulExtractor = 4,
    GoblinPit = 5,
    TortureChamber = 6,
    GladiatorTrainer = 7,
    TrollBlock = 8,
    TimeMachine = 9,
    Keeper = 10,
}
