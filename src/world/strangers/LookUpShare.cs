namespace KestroGames.PracticeWorld;

/// <summary>What one feature shows of somebody who is looked at, and what it gives to strangers. Found by reflection.</summary>
abstract class LookUpShare
{
    public static readonly IReadOnlyList<LookUpShare> All =
    [
        .. from type in typeof(LookUpShare).Assembly.GetTypes()
        where type.IsSubclassOf(typeof(LookUpShare))
        orderby type.Name
        select (LookUpShare)Activator.CreateInstance(type)!,
    ];

    /// <summary>Only what is not in the hero's save.</summary>
    public virtual void Write(LookUp look, Hero hero) { }

    public virtual void Write(LookUp look, Stranger stranger) { }

    /// <summary>What <see cref="IGivesBonuses"/> is for a hero.</summary>
    public virtual void AddTo(Bonuses bonuses, Stranger stranger) { }
}
