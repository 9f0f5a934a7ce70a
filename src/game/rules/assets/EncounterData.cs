/*
 * Holds one encounter's points and cycle; EncounterConfig keys it by Type, so no two entries may
 * share one.
 */
namespace KestroGames.Varnquist.Models;

public sealed class EncounterData
{
    public EncounterID Type { get; set; }
    public int Points { get; set; }
    public EncounterCycleID CycleID { get; set; }
}
