namespace KestroGames.PracticeWorld;

/// <summary>The character has attacked another hero.</summary>
/// <param name="Worn">The opponent's equipment.</param>
sealed record HeroFought(bool Won, Class Class, int Level, IReadOnlyList<Item?> Worn) : Deed
{
    /// <summary>A row of victories is not among them: whoever counts one must hear of the defeats too.</summary>
    public override IEnumerable<Counted> Counts(Hero me)
    {
        if (Level > me.Character.Level) yield return new(TaskType.PlayersFightHigher);
        if (!Won) yield break;
        yield return new(TaskType.PlayerFightsWinNormal);
        yield return new(Class.ToVictoryTask());
        var own = me.Bags.Worn.OfType<Item>().ToList();
        if (!own.Exists(item => item.Type == ItemType.Weapon)) yield return new(TaskType.PlayerFightsWinClassBareHanded);
        if (!own.Exists(item => item.Type == ItemType.Armor)) yield return new(TaskType.PlayerFightsWinNoBodyArmor);
        if (!own.Exists(item => item.Type is >= ItemType.Armor and <= ItemType.Belt)) yield return new(TaskType.PlayerFightsWinNoArmor);
        if (!own.Exists(item => item.IsEpic || item.IsLegendary)) yield return new(TaskType.PlayerFightsWinNoEpics);
    }
}
