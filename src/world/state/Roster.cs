namespace KestroGames.PracticeWorld;

/// <summary>The players' characters of one world.</summary>
sealed class Roster
{
    /// <summary>By name in lower case.</summary>
    public Dictionary<string, int> IDs { get; set; } = [];

    /// <summary>Ids below belong to those who are no players.</summary>
    public int NextID { get; set; } = 1001;
}
