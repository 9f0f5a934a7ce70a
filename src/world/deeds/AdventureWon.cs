namespace KestroGames.PracticeWorld;

/// <summary>A quest or an expedition has come to a good end.</summary>
/// <param name="Place">From 1.</param>
sealed record AdventureWon(int Place, long Experience) : Deed
{
    public override IEnumerable<Counted> Counts(Hero me)
    {
        var visit = TaskType.AdventureLocationID1 + Place - 1;
        if (visit is >= TaskType.AdventureLocationID1 and <= TaskType.AdventureLocationID21) yield return new(visit);
        yield return new(TaskType.EarnXPAdventure, Experience);
    }
}
