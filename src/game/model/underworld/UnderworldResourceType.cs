/*
 * Names the resources that underworld stores hold, or None.
 */
namespace KestroGames.Varnquist.UnderworldModel;

public enum UnderworldResourceType
{
    None = 0,
    Gold = 1,
    Souls = 2,
    AdventureTime = 3,
}
