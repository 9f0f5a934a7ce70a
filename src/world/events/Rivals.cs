namespace KestroGames.PracticeWorld;

/// <summary>
/// The strangers who take part in an event beside a character. Their points are a function of time, so that ranks change while one looks and
/// nothing is stored but this record, which a feature keeps from the joining on.
/// </summary>
/// <param name="Seed">Makes each run another race.</param>
/// <param name="Least">Points a day of the idlest.</param>
/// <param name="Most">Points a day of the most zealous.</param>
sealed record Rivals(int[] IDs, long Seed, double Least, double Most)
{
    const int ShortestPlay = 6 * Balance.Hour;

    /// <summary>By how much a stranger's good and bad days differ from his usual one.</summary>
    const double Mood = 0.3;

    /// <summary>So many of about the character's level.</summary>
    public static Rivals Near(Hero me, TimedEvent run, int count, double least, double most) =>
        new(me.Realm.Population(me.World).Near(me.Character.Level, count, me.Realm.Random), run.ID, least, most);

    /// <summary>What each has gathered between two moments: since the run's start, or since midnight for a daily ranking.</summary>
    public IEnumerable<Standing> Standings(Population population, long from, long to) =>
        IDs.Select(id => population.Find(id)!).Select(stranger => new Standing(stranger.Name, Points(stranger.ID, from, to), stranger.Level));

    /// <summary>The same for any one stranger; a guild's points are the sum of its members'.</summary>
    public long Points(int id, long from, long to)
    {
        // Few are zealous.
        double usual = Least + (Most - Least) * Math.Pow(Chance(id, period: 0, topic: 0), 2);
        long points = 0L;
        for (long day = from / Balance.Day; day <= to / Balance.Day; day++)
        {
            double worth = usual * (1 - Mood + 2 * Mood * Chance(id, day, topic: 1));
            points += (long)(worth * Done(id, day, to)) - (long)(worth * Done(id, day, from));
        }
        return Math.Max(0, points);
    }

    /// <summary>How much of a day's play lies before a moment, from 0 to 1. Everybody has his own hours.</summary>
    double Done(int id, long day, long moment)
    {
        double length = ShortestPlay + (Balance.Day - ShortestPlay) * Chance(id, day, topic: 2);
        double begin = day * Balance.Day + (Balance.Day - length) * Chance(id, day, topic: 3);
        return Math.Clamp((moment - begin) / length, 0, 1);
    }

    /// <summary>From 0 to below 1, always the same for the same question.</summary>
    public double Chance(int id, long period, int topic)
    {
        const ulong golden = 0x9E3779B97F4A7C15;
        ulong bits = (ulong)Seed;
        foreach (long part in (ReadOnlySpan<long>)[id, period, topic])
        {
            bits = (bits + (ulong)part + 1) * golden;
            bits = (bits ^ bits >> 32) * golden;
        }
        return (bits >> 32) / (uint.MaxValue + 1.0);
    }
}
