namespace KestroGames.PracticeWorld;

/// <summary>The sums of all runs through one theme of the legendary dungeon.</summary>
sealed class RunRecord
{
    public long Victories { get; set; }

    /// <summary>In a run that was won.</summary>
    public long FewestFalls { get; set; }

    public long Monsters { get; set; }
    public long Epics { get; set; }
    public long Coins { get; set; }

    public void CountVictory(int falls)
    {
        Victories++;
        FewestFalls = Victories == 1 ? falls : Math.Min(FewestFalls, falls);
    }
}
