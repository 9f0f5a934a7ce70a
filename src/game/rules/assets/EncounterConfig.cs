/*
 * Keeps encounters and their cycles as lists and offers both as dictionaries by ID. Each
 * dictionary is built from its list at first read and then kept, so fill the lists before reading
 * Cycles or Encounters.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The encounters of expeditions and the stories that they belong to.</summary>
[LiesIn("expeditions/encounter_data", "EncounterConfig", HasTwin = false)]
public sealed class EncounterConfig
{
    Dictionary<EncounterCycleID, EncounterCycleData>? cycles;
    Dictionary<EncounterID, EncounterData>? encounters;

    public static ContentIdentifier ContentIdentifier { get; } = new(typeof(EncounterConfig), "expeditions/encounter_data", nameof(EncounterConfig));

    public List<EncounterCycleData> CycleData { get; set; } = [];
    public List<EncounterData> EncounterData { get; set; } = [];

    /// <summary>
    /// ToDictionary throws when two entries share a CycleID. Entries added to the list after the
    /// first read do not show up here.
    /// </summary>
    public IReadOnlyDictionary<EncounterCycleID, EncounterCycleData> Cycles => cycles ??= CycleData.ToDictionary(c => c.CycleID);
    public IReadOnlyDictionary<EncounterID, EncounterData> Encounters => encounters ??= EncounterData.ToDictionary(e => e.Type);
}
