/*
 * Tells whose attributes a Stats object holds; Companion makes it read portal bonuses from the own
 * player.
 */
namespace KestroGames.Varnquist.Models;

public enum StatsType
{
    Unknown = 0,
    Player = 1,
    Companion = 2,
    Pet = 3,
}
