namespace KestroGames.PracticeWorld;

/// <summary>What a won quest or expedition finds beside its pay. Each feature adds its share in <see cref="Part.Search"/>.</summary>
sealed class Finds
{
    readonly Hero me;
    readonly List<Reward> rewards = [];

    Finds(Hero me, int place) => (this.me, Place) = (me, place);

    /// <summary>Where the adventure took place, from 1.</summary>
    public int Place { get; }

    /// <summary>A key, an egg or the like; never more than one, because a fight's result has room for no more.</summary>
    public Unlock? Unlock { get; private set; }

    /// <summary>What is merely counted, such as fruit. The character has it already; a result may list it.</summary>
    public IReadOnlyList<Reward> Rewards => rewards;

    /// <summary>Reports the adventure as a deed, asks every feature what it finds, and hands that over.</summary>
    public static Finds After(Hero me, AdventureWon adventure)
    {
        me.Report(adventure);
        var finds = new Finds(me, adventure.Place);
        foreach (var part in me.Parts) part.Search(finds);
        return finds;
    }

    /// <summary>False when it was found before, or something else was found this time: then it is the next adventure's turn.</summary>
    public bool TryAdd(UnlockType type, int id = 1)
    {
        if (Unlock != null || !me.Unlocks.AddFirst(type, id)) return false;
        Unlock = new Unlock(type, id);
        return true;
    }

    public void Add(Reward reward)
    {
        me.Give(reward);
        rewards.Add(reward);
    }
}
