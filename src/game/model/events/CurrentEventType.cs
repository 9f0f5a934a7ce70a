namespace KestroGames.Varnquist.Models;

/// <summary>The kinds of events that the server switches on for a time.</summary>
public enum CurrentEventType
{
    LegendaryDungeon = 1,
    Hellevator = 2,
    TravelingDungeon = 3,
    Circus = 4,
    WorldBoss = 6,
}
