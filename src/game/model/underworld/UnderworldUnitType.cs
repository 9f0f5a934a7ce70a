/*
 * Numbers the units; Underworld finds their entries at value minus 1.
 */
namespace KestroGames.Varnquist.UnderworldModel;

public enum UnderworldUnitType
{
    None = 0,
    Goblin = 1,
    Troll = 2,
    Keeper = 3,
}
