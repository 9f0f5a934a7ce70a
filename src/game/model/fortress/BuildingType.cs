/*
 * Numbers the buildings from 1, so that value minus 1 is their index in the fortress's lists.
 */
namespace KestroGames.Varnquist.FortressModel;

public enum BuildingType
{
    None = 0,
    Fortress = 1,
    LaborersQuarters = 2,
    WoodCuttersHut = 3,
    Quarry = 4,
    GemMine = 5,
    Academy = 6,
    Archery = 7,
    Barracks = 8,
    MagesTower = 9,
    Treasury = 10,
    Smithy = 11,
    Fortifications = 12,
    GemSearch = 13,
}
