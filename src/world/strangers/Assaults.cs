namespace KestroGames.PracticeWorld;

/// <summary>Lets the attacks of strangers that have fallen due take place, all kinds in the order of their times.</summary>
sealed class Assaults : Part
{
    /// <summary>When the next one comes, by the name of its kind's class.</summary>
    public Dictionary<string, long> Next { get; set; } = [];

    public override void Settle(long now)
    {
        var due = Assault.All.SelectMany(kind => TakeDue(kind, now).Select(time => (Kind: kind, Time: time))).OrderBy(attack => attack.Time);
        foreach (var (kind, time) in due) kind.Strike(Me, time);
    }

    IEnumerable<long> TakeDue(Assault kind, long now)
    {
        string name = kind.GetType().Name;
        if (!kind.Threatens(Me))
        {
            Next.Remove(name);
            return [];
        }
        var times = new List<long>();
        long next = Next.TryGetValue(name, out long planned) ? planned : now + Pause(kind);
        for (; next <= now; next += Pause(kind))
            if (!Me.Vacation.Covers(next)) times.Add(next);
        Next[name] = next;
        return times.TakeLast(kind.MostAtOnce);
    }

    int Pause(Assault kind) => kind.Interval / 2 + Me.Realm.Random.Next(kind.Interval);
}

partial class Hero
{
    public Assaults Assaults => Part<Assaults>();
}
