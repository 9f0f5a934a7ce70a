/*
 * Numbers the tower's levels; an upgrade bound to None works on each.
 */
namespace KestroGames.Varnquist.WorldBossModel;

public enum WbTowerLevel
{
    None = 0,
    Top = 1,
    Middle = 2,
    Bottom = 3,
}
