namespace KestroGames.PracticeWorld;

/// <summary>What players have changed about a stranger. Partial: a feature adds its members from its own folder.</summary>
sealed partial class StrangerRecord
{
    /// <summary>Won from players less what was lost to them. Changed by <see cref="Population.AddHonor"/>, which keeps the ranking in order.</summary>
    public long Honor { get; set; }
}

/// <summary>The records of one world's strangers, by id. Only those have one whom a player has touched.</summary>
sealed class StrangerRecords
{
    public Dictionary<int, StrangerRecord> Touched { get; set; } = [];
}
