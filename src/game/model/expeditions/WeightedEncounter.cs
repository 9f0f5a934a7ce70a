namespace KestroGames.Varnquist.Models;

/// <summary>An encounter offered at a crossroad.</summary>
public sealed class WeightedEncounter
{
    public EncounterID ID { get; set; }
    public int Points { get; set; }
}
