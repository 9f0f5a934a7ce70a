namespace KestroGames.Varnquist.Models;

public static class ExpeditionsHelper
{
    const int FirstDummyCycle = 2000;

    /// <summary>The story an encounter belongs to: its number's tens.</summary>
    public static EncounterCycleID EncounterToCycleID(EncounterID encounter) => (EncounterCycleID)(
        encounter.IsDummy() ? FirstDummyCycle + (int)encounter : encounter.IsBounty() ? (int)encounter : (int)encounter / 10);

    public static int EncounterToCycleNumber(EncounterID encounter) => (int)EncounterToCycleID(encounter);
}
