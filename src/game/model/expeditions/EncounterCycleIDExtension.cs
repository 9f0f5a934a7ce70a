/*
 * Sorts encounter cycles by where their pictures lie and whether they are notices.
 */
namespace KestroGames.Varnquist.Models;

public static class EncounterCycleIDExtension
{
    /// <summary>The cycle's pictures are among the common ones.</summary>
    public static bool BelongsToGeneralAssets(this EncounterCycleID id) => id is EncounterCycleID.Cupcake or EncounterCycleID.StrawberryCake
        or EncounterCycleID.KeyChest or EncounterCycleID.BountyDummy or EncounterCycleID.Dummy1 or EncounterCycleID.Dummy2 or EncounterCycleID.Dummy3;

    /// <summary>
    /// Goes by the member's name; a value without one, such as 1005, is no bounty.
    /// </summary>
    public static bool IsBounty(this EncounterCycleID id) => id.ToString().HasPrefix("Bounty");
}
