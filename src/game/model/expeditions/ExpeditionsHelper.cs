namespace KestroGames.Varnquist.Models;

public static class ExpeditionsHelper
{
    const int FirstDummyCycle = 2000;

    /// <summary>The stories and their points; null until they are loaded, which every way into an expedition sees to.</summary>
    public static EncounterConfig? Config => ContentManager.GetContent<EncounterConfig>(EncounterConfig.ContentIdentifier);

    /// <summary>The story an encounter belongs to: its number's tens.</summary>
    public static EncounterCycleID EncounterToCycleID(EncounterID encounter) => (EncounterCycleID)(
        encounter.IsDummy() ? FirstDummyCycle + (int)encounter : encounter.IsBounty() ? (int)encounter : (int)encounter / 10);

    public static int EncounterToCycleNumber(EncounterID encounter) => (int)EncounterToCycleID(encounter);

    /// <summary>The story whose pictures hold an encounter: a notice lies with the story that it is about.</summary>
    public static EncounterCycleID EncounterToAssetBundleCycleID(EncounterID encounter) => encounter switch
    {
        EncounterID.BountyDummy => EncounterCycleID.Dummy1,
        _ when encounter.IsBounty() => (EncounterCycleID)(encounter - EncounterID.BountyDummy),
        _ => EncounterToCycleID(encounter),
    };

    public static EncounterID GetLastOfCycle(EncounterID encounter)
    {
        if (Config?.Cycles.GetValueOrDefault(EncounterToCycleID(encounter)) is { } cycle) return cycle.EncounterIDs.LastOrDefault();
        Log.Warning($"No encounter cycle data for {encounter}");
        return EncounterID.None;
    }

    public static bool IsLastOfCycle(EncounterID encounter) => encounter == GetLastOfCycle(encounter);

    /// <summary>The notice that offers a reward for an encounter's story.</summary>
    public static EncounterID GetBountyID(EncounterID encounter) => EncounterID.BountyDummy + (encounter.IsDummy() ? 0 : EncounterToCycleNumber(encounter));

    /// <summary>Whether the encounter ends a story whose notice is in the log.</summary>
    public static bool CheckForBounty(Expeditions expeditions, EncounterID encounter) =>
        (encounter.IsDummy() || IsLastOfCycle(encounter)) && expeditions.EncounterLog.Contains(GetBountyID(encounter));
}
