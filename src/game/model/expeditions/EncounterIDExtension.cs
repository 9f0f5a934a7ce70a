/*
 * Classifies encounters by ranges of their values.
 */
namespace KestroGames.Varnquist.Models;

public static class EncounterIDExtension
{
    public static readonly IReadOnlyList<EncounterID> Encounters = Enum.GetValues<EncounterID>();

    public static bool IsDummy(this EncounterID id) => id is >= EncounterID.Dummy1 and <= EncounterID.Dummy3;
    /// <summary>
    /// Open upwards, so a new encounter above BountyDummy counts as a bounty.
    /// </summary>
    public static bool IsBounty(this EncounterID id) => id >= EncounterID.BountyDummy;
}
