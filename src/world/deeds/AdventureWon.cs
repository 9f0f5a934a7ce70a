namespace KestroGames.PracticeWorld;

/// <summary>A quest or an expedition has come to a good end.</summary>
/// <param name="Place">From 1.</param>
sealed record AdventureWon(int Place, long Experience) : Deed
{
    /// <summary>The task that sends the character to a place.</summary>
    public static TaskType TaskFor(int place) => TaskType.AdventureLocationID1 + place - 1;

    public override IEnumerable<Counted> Counts(Hero me)
    {
        if (Place is >= 1 and <= ExpeditionOffer.PlaceCount) yield return new(TaskFor(Place));
        yield return new(TaskType.EarnXPAdventure, Experience);
    }
}
