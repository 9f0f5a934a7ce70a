/*
 * Numbers the stories so that ExpeditionsHelper can compute them from encounter values.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The story that an encounter belongs to.</summary>
public enum EncounterCycleID
{
    None = 0,
    ToiletPaper = 1,
    Dragon = 2,
    Phoenix = 3,
    Unicorn = 4,
    Cupcake = 5,
    StrawberryCake = 6,
    WinnersPodium = 7,
    Damsel = 8,
    Excalibur = 9,
    Well = 10,
    FrogPrince = 11,
    Frankenstein = 12,
    KeyChest = 13,
    /// <summary>
    /// A notice has its story's value plus 1000, as BountyDragon 1002 for Dragon 2. Its name must
    /// begin with "Bounty", which IsBounty tests.
    /// </summary>
    BountyDummy = 1000,
    BountyDragon = 1002,
    BountyPhoenix = 1003,
    BountyUnicorn = 1004,
    BountyPodium = 1007,
    BountyDamsel = 1008,
    BountyExcalibur = 1009,
    BountyWishingWell = 1010,
    BountyFrogPrince = 1011,
    BountyFrankenstein = 1012,
    Dummy1 = 2001,
    Dummy2 = 2002,
    Dummy3 = 2003,
}
