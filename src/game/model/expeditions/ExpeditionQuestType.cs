/*
 * Tells which kind of goal the running expedition has.
 */
namespace KestroGames.Varnquist.Models;

public enum ExpeditionQuestType
{
    None = 0,
    CollectAmount = 1,
    Counter = 2,
}
