namespace KestroGames.PracticeWorld;

/// <summary>Everybody in one world on one day, by honour: the strangers, and the players' characters among them.</summary>
sealed class Population
{
    public const int Strangers = 1000, GuildCount = 40;

    /// <summary>From which the strangers' growth counts; days since 1970.</summary>
    public const long FirstDay = 20454;

    readonly Realm realm;
    readonly string world;
    readonly Stranger[] byHonor, byID, byLevel;
    readonly Dictionary<string, Stranger> byName;

    public Population(Realm realm, string world, long day)
    {
        (this.realm, this.world, Day) = (realm, world, day);
        byID = [.. Enumerable.Range(1, Strangers).Select(id => new Stranger(world, id, day))];
        byHonor = [.. byID.OrderByDescending(stranger => stranger.Honor).ThenBy(stranger => stranger.ID)];
        byLevel = [.. byID.OrderBy(stranger => stranger.Level).ThenBy(stranger => stranger.ID)];
        Guilds =
        [
            .. byID.Where(stranger => stranger.GuildID != 0).GroupBy(stranger => stranger.GuildID)
                .Select(members => new StrangeGuild(members.Key, [.. members])).OrderByDescending(guild => guild.Honor),
        ];
        byName = byID.ToDictionary(stranger => stranger.Name, StringComparer.OrdinalIgnoreCase);
    }

    public long Day { get; }

    /// <summary>The best first.</summary>
    public IReadOnlyList<StrangeGuild> Guilds { get; }

    public Stranger? Find(int id) => id is >= 1 and <= Strangers ? byID[id - 1] : null;

    public Stranger? Find(string name) => byName.GetValueOrDefault(name);

    /// <summary>Opponents of about a level, all different.</summary>
    public int[] Near(int level, int count, Random random)
    {
        var middle = Array.FindIndex(byLevel, stranger => stranger.Level >= level);
        if (middle < 0) middle = Strangers;
        var first = Math.Clamp(middle - 4 * count, 0, Strangers - 8 * count);
        var near = byLevel[first..(first + 8 * count)].OrderBy(stranger => Math.Abs(stranger.Level - level)).Take(4 * count).ToArray();
        random.Shuffle(near);
        return [.. near.Take(count).Select(stranger => stranger.ID)];
    }

    /// <summary>Counted from 1.</summary>
    public int RankOf(long honor) => 1 + StrangersAbove(honor) + Heroes.Count(hero => hero.Character.Honor > honor);

    public int Size => Strangers + realm.Roster(world).IDs.Count;

    /// <summary>The entries of a stretch of ranks.</summary>
    public IEnumerable<Contender> Ranks(int first, int last)
    {
        var heroes = Heroes.OrderByDescending(hero => hero.Character.Honor).ToArray();
        var (hero, stranger) = (0, 0);
        // Down to the first rank asked for, counting only how many of either kind stand above it.
        for (var rank = 1; rank <= Math.Min(last, Size); rank++)
        {
            var isHero = hero < heroes.Length && (stranger >= byHonor.Length || heroes[hero].Character.Honor >= byHonor[stranger].Honor);
            if (rank >= first) yield return isHero ? Contender.Of(rank, heroes[hero]) : Contender.Of(rank, byHonor[stranger]);
            if (isHero) hero++;
            else stranger++;
        }
    }

    IEnumerable<Hero> Heroes => realm.Roster(world).IDs.Values.Select(id => realm.Hero(world, id));

    int StrangersAbove(long honor)
    {
        var (low, high) = (0, byHonor.Length);
        while (low < high)
        {
            var middle = (low + high) / 2;
            if (byHonor[middle].Honor > honor) low = middle + 1;
            else high = middle;
        }
        return low;
    }
}

/// <summary>A line of the hall of fame.</summary>
sealed record Contender(int Rank, string Name, string Guild, int Level, long Honor, Class Class)
{
    public static Contender Of(int rank, Stranger stranger) =>
        new(rank, stranger.Name, StrangeGuild.NameOf(stranger.GuildID), stranger.Level, stranger.Honor, stranger.Class);

    public static Contender Of(int rank, Hero hero) => new(rank, hero.Character.Name, "", hero.Character.Level, hero.Character.Honor, hero.Character.Class);

    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{Rank},{Name},{Guild},{Level},{Honor},{(int)Class},gb");
}
