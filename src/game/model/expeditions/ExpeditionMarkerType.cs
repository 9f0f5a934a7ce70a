/*
 * Names the mark that an expedition offer can carry.
 */
namespace KestroGames.Varnquist.Models;

public enum ExpeditionMarkerType
{
    None = 0,
    Egg = 1,
    DailyTask = 2,
}
