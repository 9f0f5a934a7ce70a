/*
 * Numbers the kinds of unit, leaving 0 for none chosen.
 */
namespace KestroGames.Varnquist.FortressModel;

public enum UnitType
{
    None = 0,
    Soldier = 1,
    Mage = 2,
    Archer = 3,
}
