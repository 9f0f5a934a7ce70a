namespace KestroGames.Varnquist.Models;

public sealed class EncounterCycleData
{
    public EncounterCycleID CycleID { get; set; }

    /// <summary>How many of its encounters count; negative for all of them.</summary>
    public int Limit { get; set; }

    public List<EncounterID> EncounterIDs { get; set; } = [];
}
