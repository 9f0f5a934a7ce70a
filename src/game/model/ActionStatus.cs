namespace KestroGames.Varnquist.Models;

/// <summary>What the own character is doing now.</summary>
public enum ActionStatus
{
    None = 0,
    Working = 1,
    Questing = 2,
    Unused = 3,
    Expeditions = 4,
}
