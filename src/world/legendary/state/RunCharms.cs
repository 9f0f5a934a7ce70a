namespace KestroGames.PracticeWorld;

/// <summary>The blessings and mishaps that are at work.</summary>
sealed class RunCharms
{
    const int Slots = 3;

    public List<RunCharm> Blessings { get; set; } = [];
    public List<RunCharm> Mishaps { get; set; } = [];

    /// <summary>What the last command brought.</summary>
    public DungeonBuffType Latest { get; set; }

    /// <summary>What has acted in the command under way.</summary>
    public HashSet<DungeonBuffType> Used { get; } = [];

    IEnumerable<RunCharm> All => Blessings.Concat(Mishaps);

    public void BeginTurn()
    {
        Latest = DungeonBuffType.None;
        Used.Clear();
    }

    public RunCharm? Find(DungeonBuffType type) => All.FirstOrDefault(charm => charm.Type == type);

    /// <summary>One of the same kind is renewed and never weakened. Where no slot is free, the one that would end first gives way.</summary>
    public void Add(RunCharm charm)
    {
        var slots = charm.IsMishap ? Mishaps : Blessings;
        if (Find(charm.Type) is { } same)
            slots[slots.IndexOf(same)] = new(charm.Type, Math.Max(charm.Left, same.Left), Math.Max(charm.Power, same.Power)) { Since = charm.Since };
        else if (slots.Count < Slots) slots.Add(charm);
        else slots[slots.IndexOf(slots.MinBy(other => other.Left)!)] = charm;
    }

    /// <summary>Lets one act, which wears out those that do not count rooms; null if the hero has none of the kind.</summary>
    public RunCharm? Use(DungeonBuffType type)
    {
        if (Find(type) is not { } charm) return null;
        Used.Add(type);
        if (!charm.CountsRooms) Wear(charm);
        return charm;
    }

    /// <summary>The factor of one that makes something more; 1 without it.</summary>
    public double More(DungeonBuffType type) => 1 + (Use(type)?.Power ?? 0) / 100.0;

    /// <summary>The factor of one that makes something less.</summary>
    public double Less(DungeonBuffType type) => 1 - (Use(type)?.Power ?? 0) / 100.0;

    /// <summary>Counts a room that is left.</summary>
    /// <returns>Those for which it has counted.</returns>
    public RunCharm[] CountRoom(int room)
    {
        RunCharm[] counting = [.. All.Where(charm => charm.CountsRooms && charm.Since < room)];
        foreach (var charm in counting) Wear(charm);
        return counting;
    }

    void Wear(RunCharm charm)
    {
        charm.Left--;
        if (charm.Left <= 0) (charm.IsMishap ? Mishaps : Blessings).Remove(charm);
    }
}
