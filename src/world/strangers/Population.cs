namespace KestroGames.PracticeWorld;

/// <summary>Everybody in one world on one day, by honour: the strangers, and the players' characters among them.</summary>
sealed class Population
{
    public const int Strangers = 1000;

    /// <summary>From which the strangers' growth counts; days since 1970.</summary>
    public const long FirstDay = 20454;

    readonly Realm realm;
    readonly Stranger[] byID, byLevel;
    readonly Dictionary<string, Stranger> byName;
    Stranger[] byHonor = [];

    /// <summary>The records by which <see cref="byHonor"/> is sorted; a refusal replaces them by the stored ones.</summary>
    StrangerRecords? sortedBy;

    public Population(Realm realm, string world, long day)
    {
        this.realm = realm;
        World = world;
        Day = day;
        byID = [.. Enumerable.Range(1, Strangers).Select(id => new Stranger(this, id))];
        byLevel = [.. byID.OrderBy(stranger => stranger.Level).ThenBy(stranger => stranger.ID)];
        Clubs = new(realm, this);
        byName = byID.ToDictionary(stranger => stranger.Name, StringComparer.OrdinalIgnoreCase);
    }

    public string World { get; }
    public long Day { get; }
    public StrangerRecords Records => realm.Ledger.Part<StrangerRecords>(World);

    /// <summary>The best first.</summary>
    public IReadOnlyList<Club> Guilds => Clubs.Ranking;
    public Clubs Clubs { get; }

    /// <summary>All strangers.</summary>
    public IReadOnlyList<Stranger> All => byID;

    public Stranger? Find(int id) => id is >= 1 and <= Strangers ? byID[id - 1] : null;

    public Stranger? Find(string name) => byName.GetValueOrDefault(name);

    /// <summary>A stranger's record, to change it; he gets one now if he had none.</summary>
    public StrangerRecord Touch(Stranger stranger) => stranger.Record ?? (Records.Touched[stranger.ID] = new StrangerRecord());

    public void AddHonor(Stranger stranger, long honor)
    {
        Touch(stranger).Honor += Math.Max(honor, -stranger.Honor);
        sortedBy = null;
    }

    /// <summary>Opponents of about a level, all different.</summary>
    public int[] Near(int level, int count, Random random)
    {
        int middle = Array.FindIndex(byLevel, stranger => stranger.Level >= level);
        if (middle < 0) middle = Strangers;
        int first = Math.Clamp(middle - 4 * count, 0, Strangers - 8 * count);
        var near = byLevel[first..(first + 8 * count)].OrderBy(stranger => Math.Abs(stranger.Level - level)).Take(4 * count).ToArray();
        random.Shuffle(near);
        return [.. near.Take(count).Select(stranger => stranger.ID)];
    }

    /// <summary>Counted from 1.</summary>
    public int RankOf(long honor) => 1 + StrangersAbove(honor) + Heroes.Count(hero => hero.Character.Honor > honor);

    public int Size => Strangers + realm.Roster(World).IDs.Count;

    /// <summary>The entries of a stretch of ranks.</summary>
    public IEnumerable<Contender> Ranks(int first, int last)
    {
        var heroes = Heroes.OrderByDescending(hero => hero.Character.Honor).ToArray();
        var strangers = ByHonor();
        int hero = 0;
        int stranger = 0;
        // Down to the first rank asked for, counting only how many of either kind stand above it.
        for (int rank = 1; rank <= Math.Min(last, Size); rank++)
        {
            bool isHero = hero < heroes.Length && (stranger >= strangers.Length || heroes[hero].Character.Honor >= strangers[stranger].Honor);
            if (rank >= first) yield return isHero ? Contender.Of(rank, heroes[hero]) : Contender.Of(rank, strangers[stranger], World);
            if (isHero) hero++;
            else stranger++;
        }
    }

    public IEnumerable<Hero> Heroes => realm.Roster(World).IDs.Values.Select(id => realm.Hero(World, id));

    Stranger[] ByHonor()
    {
        if (sortedBy != Records)
        {
            byHonor = [.. byID.OrderByDescending(stranger => stranger.Honor)];
            sortedBy = Records;
        }
        return byHonor;
    }

    int StrangersAbove(long honor)
    {
        var strangers = ByHonor();
        int low = 0;
        int high = Strangers;
        while (low < high)
        {
            int middle = (low + high) / 2;
            if (strangers[middle].Honor > honor) low = middle + 1;
            else high = middle;
        }
        return low;
    }
}
