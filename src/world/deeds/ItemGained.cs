namespace KestroGames.PracticeWorld;

/// <summary>An item was bought, won or found.</summary>
sealed record ItemGained(Item Item) : Deed
{
    public override IEnumerable<Counted> Counts(Hero me)
    {
        if (Item.IsEpic) yield return new(TaskType.EarnEpicNormal);
        if (Item.IsLegendary) yield return new(TaskType.EarnLegendaryNormal);
    }
}
