/*
 * Names the kinds of task tiers; DailyTasks uses them for the type of its event, where None means
 * that none is running.
 */
namespace KestroGames.Varnquist.Models;

public enum DailyTaskTierType
{
    None = 0,
    Daily = 1,
    Luck = 2,
    Honor = 3,
    Shopping = 4,
    Skippen = 5,
    PvP = 6,
    PvPNudist = 7,
    Gold = 8,
    XP = 9,
    Smith = 10,
    Underworld = 11,
    EggHunt = 12,
    Summer = 13,
    Witch = 14,
    Pets = 15,
    Fortress = 16,
    LegendaryDungeon = 17,
    Hellevator = 18,
    Tutorial = 19,
    Christmas = 20,
}
