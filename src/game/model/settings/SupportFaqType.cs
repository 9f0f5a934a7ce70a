/*
 * Numbers the topics of the support questions; a SupportFaqInfo whose t is never set has None.
 */
namespace KestroGames.Varnquist.Models;

public enum SupportFaqType
{
    None = 0,
    Expeditions = 1,
    ExpeditionsQuests = 2,
    ExpeditionsEncounters = 3,
    ServerMerges = 4,
    Login = 5,
    LegendaryDungeonDoors = 6,
    LegendaryDungeonChests = 7,
    LegendaryDungeonSpecialRooms = 8,
    MenuShortcuts = 9,
}
