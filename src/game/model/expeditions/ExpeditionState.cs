/*
 * Names the expedition's stages; Expeditions counts time only in Waiting.
 */
namespace KestroGames.Varnquist.Models;

public enum ExpeditionState
{
    None = 0,
    Crossroad = 1,
    Fight = 2,
    Halftime = 3,
    Waiting = 4,
}
