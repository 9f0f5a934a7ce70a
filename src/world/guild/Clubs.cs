namespace KestroGames.PracticeWorld;

/// <summary>The guilds of one world that players have touched, by id. A dissolved one stays, without seats.</summary>
sealed class ClubRecords
{
    public Dictionary<int, Club> Stored { get; set; } = [];
}

/// <summary>All guilds of one world on one day.</summary>
sealed class Clubs(Realm realm, Population population)
{
    const int FirstHonor = 100;

    public Realm Realm => realm;
    public Population Population => population;
    public string World => population.World;

    public Hotel Hotel
    {
        get
        {
            var hotel = realm.Ledger.Part<Hotel>(World);
            hotel.Clubs = this;
            return hotel;
        }
    }

    public IEnumerable<Club> All => Kept.Concat(Dealt.Where(club => !Stored.ContainsKey(club.ID)));

    /// <summary>The best first.</summary>
    public IReadOnlyList<Club> Ranking => [.. All.OrderByDescending(club => club.Honor).ThenBy(club => club.ID)];

    /// <summary>Those that are stored, and so may change.</summary>
    public IEnumerable<Club> Kept => Stored.Values.Where(club => club.Seats.Count > 0).Select(Own);

    Dictionary<int, Club> Stored => realm.Ledger.Part<ClubRecords>(World).Stored;
    ClubDealer Dealer => field ??= new(population);
    Club[] Dealt => field ??= [.. Enumerable.Range(1, ClubDealer.Count).Select(id => Own(Dealer.Deal(id)))];

    public Club? Find(long id)
    {
        if (id is < 1 or > int.MaxValue) return null;
        if (Stored.TryGetValue((int)id, out var kept)) return kept.Seats.Count > 0 ? Own(kept) : null;
        return Dealt.ElementAtOrDefault((int)id - 1);
    }

    public Club? Find(string idOrName) => long.TryParse(idOrName, CultureInfo.InvariantCulture, out long id)
        ? Find(id)
        : All.FirstOrDefault(club => club.Name.Equals(idOrName, StringComparison.OrdinalIgnoreCase));

    public Club? Of(Stranger stranger) => All.FirstOrDefault(club => club.SeatOf(stranger.ID) is { IsMember: true });

    /// <summary>The stored form of a guild, to change it.</summary>
    public Club Keep(Club club) => Own(Stored.TryGetValue(club.ID, out var kept) ? kept : Stored[club.ID] = Dealer.Deal(club.ID));

    /// <summary>A guild without seats; its founder takes the first.</summary>
    public Club Found(string name)
    {
        int id = Stored.Keys.Append(ClubDealer.Count).Max() + 1;
        return Stored[id] = Own(new()
        {
            ID = id,
            Name = name,
            Arms = ClubDealer.ArmsOf(id),
            Description = "",
            Requirement = "",
            Founded = realm.Now,
            Honor = FirstHonor,
        });
    }

    /// <summary>A stranger without a guild, as near to a level as may be and not below the least.</summary>
    public Stranger? FindRecruit(int level, int least)
    {
        var taken = All.SelectMany(club => club.Seats).Select(seat => seat.ID).ToHashSet();
        return population.All.Where(stranger => stranger.Level >= least && !taken.Contains(stranger.ID))
            .MinBy(stranger => Math.Abs(stranger.Level - level));
    }

    Club Own(Club club)
    {
        club.Clubs = this;
        return club;
    }
}

partial class Stranger
{
    public Club? Guild => population.Clubs.Of(this);
    public string GuildName => Guild?.Name ?? "";
}
