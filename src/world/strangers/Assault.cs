namespace KestroGames.PracticeWorld;

/// <summary>A way in which strangers attack a hero, such as in the arena. Found by reflection; <see cref="Assaults"/> says when.</summary>
abstract class Assault
{
    public static readonly IReadOnlyList<Assault> All =
    [
        .. from type in typeof(Assault).Assembly.GetTypes()
        where type.IsSubclassOf(typeof(Assault))
        orderby type.Name
        select (Assault)Activator.CreateInstance(type)!,
    ];

    /// <summary>Seconds between two, on average.</summary>
    public abstract int Interval { get; }

    /// <summary>How many of the latest take place after an absence, however long it was.</summary>
    public abstract int MostAtOnce { get; }

    /// <summary>Whether the hero has what they come for.</summary>
    public abstract bool Threatens(Hero me);

    /// <summary>Fights it out and leaves the news in the hero's log.</summary>
    /// <param name="time">When it happened; never later than now.</param>
    public abstract void Strike(Hero me, long time);
}
