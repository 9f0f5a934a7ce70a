namespace KestroGames.PracticeWorld;

/// <summary>A quest or an expedition has come to a good end.</summary>
/// <param name="Place">From 1.</param>
sealed record AdventureWon(int Place, long Experience, long Honor = 0) : Deed
{
    /// <summary>The honour of a won quest, or of an expedition that ends with a victory.</summary>
    public const int UsualHonor = 1;

    /// <summary>The task that sends the character to a place.</summary>
    public static TaskType TaskFor(int place) => TaskType.AdventureLocationID1 + place - 1;

    public override IEnumerable<Counted> Counts(Hero me)
    {
        if (AdventurePlaces.All.Contains(Place)) yield return new(TaskFor(Place));
        yield return new(TaskType.EarnXPAdventure, Experience);
        yield return new(TaskType.EarnHonorAdventure, Honor);
    }
}
