/*
 * Describes one offer with its goal, extra encounters, places and cost in thirst.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>An expedition that the tavern offers.</summary>
public sealed class ExpeditionOption
{
    /// <summary>The goal.</summary>
    public EncounterID QuestEncounter { get; set; }

    public EncounterID[] BonusEncounters { get; set; } = [];
    public int[] Locations { get; set; } = [];
    public long ThirstSeconds { get; set; }
    public ExpeditionMarkerType Marker { get; set; }
    /// <summary>
    /// Half the thirst: 300 seconds of it mean 150 of waiting.
    /// </summary>
    public float WaitTime => ThirstSeconds * 0.5f;
}
