using System.Text.Json.Serialization;
using KestroGames.Varnquist.Loca;

namespace KestroGames.PracticeWorld;

/// <summary>A guild. One of strangers is dealt anew each day, until a player joins or fights it: from then on it is stored.</summary>
sealed class Club
{
    public const int MostSkill = 500;
    const int RaidsThatCount = 50, SkillOfARaid = 10, PetLeaderLevel = 150, PetMembers = 10;
    const int YouthSeconds = 2 * Balance.Day;

    [JsonIgnore] public Clubs Clubs { get; set; } = null!;

    public int ID { get; set; }
    public string Name { get; set; } = "";
    /// <summary>As the client writes a coat of arms.</summary>
    public string Arms { get; set; } = "";
    /// <summary>Null for the words of its strangers, which come in the reader's language.</summary>
    public string? Description { get; set; }
    /// <inheritdoc cref="Description"/>
    public string? Requirement { get; set; }
    public string Language { get; set; } = GuildLocaHelper.noLanguagePreference;
    public long Founded { get; set; }
    public long Honor { get; set; }
    public List<Seat> Seats { get; set; } = [];
    /// <summary>Who fought most in the last battle.</summary>
    public int HeroID { get; set; }
    /// <summary>The last day on which its strangers did their daily deeds.</summary>
    public long Day { get; set; }
    public long NextTalk { get; set; }

    public Muster? Attack { get; set; }
    public Muster? Defence { get; set; }
    public long RestsUntil { get; set; }
    public long ProtectedUntil { get; set; }
    public int CatapultLoads { get; set; }
    public int Raids { get; set; }

    public Lair Portal { get; set; } = new();
    public Lair Hydras { get; set; } = new();
    /// <summary>From 1; 0 for none.</summary>
    public int Pet { get; set; }
    public int HighestPetLevel { get; set; }

    public Realm Realm => Clubs.Realm;
    public GuildTalk Talk => Realm.Ledger.Part<GuildTalk>($"{Clubs.World}:guild:{ID}");
    public int Rank => 1 + Clubs.All.Count(other => other.Honor > Honor || (other.Honor == Honor && other.ID < ID));

    /// <summary>By rank, then by level.</summary>
    public IReadOnlyList<Mate> Members =>
        [.. Seats.Where(seat => seat.IsMember).Select(MateOn).OrderBy(mate => mate.Seat.Rank).ThenByDescending(mate => mate.Level)];

    /// <summary>In the order of the client's list: members, invited, open places.</summary>
    public IReadOnlyList<Seat> Listed =>
        [.. Members.Select(mate => mate.Seat), .. Seats.Where(seat => !seat.IsMember).OrderBy(seat => seat.ID == Seat.Open)];

    public Mate Leader => MateOn(Seats.First(seat => seat.Rank == GuildRankType.Leader));
    public IEnumerable<Hero> Heroes => Members.Select(mate => mate.Hero).OfType<Hero>();
    public IEnumerable<Mate> Around => Members.Where(mate => mate.IsAround(Realm.Now));
    /// <summary>The levels of all members' halls of knights.</summary>
    public int Knights => Seats.Where(seat => seat.IsMember).Sum(seat => MateOn(seat).Knights);

    public bool IsFull => Seats.Count >= Guild.MaxMemberCount;
    public bool IsYoung => Realm.Now < Founded + YouthSeconds;
    public bool HasPet => Pet > 0 && CanHavePet;
    public bool CanHavePet => Leader.Level >= PetLeaderLevel && Seats.Count(seat => seat.IsMember) >= PetMembers;
    public bool CanDeclare => Attack == null && RestsUntil <= Realm.Now;

    public Seat? SeatOf(int id) => id == Seat.Open ? null : Seats.Find(seat => seat.ID == id);

    public Mate MateOn(Seat seat) =>
        Clubs.Population.Find(seat.ID) is { } stranger ? new(seat, stranger, null) : new(seat, null, Realm.Hero(Clubs.World, seat.ID));

    /// <summary>The place that is kept for a hero, or the most demanding open one that he is good enough for.</summary>
    public Seat? PlaceFor(Hero hero) =>
        SeatOf(hero.ID) ?? Seats.Where(seat => seat.ID == Seat.Open && seat.Level <= hero.Character.Level).MaxBy(seat => seat.Level);

    /// <summary>What the members have bought together.</summary>
    public int Skill(GroupSkill skill) => Math.Min(MostSkill, Seats.Where(seat => seat.IsMember).Sum(seat => MateOn(seat).Skills[(int)skill]));

    /// <summary>Percent on the gold or the experience of quests.</summary>
    public double Bonus(GroupSkill skill) => (Skill(skill) + Math.Min(Raids, RaidsThatCount) * SkillOfARaid) / 5.0;

    /// <summary>A line of news for its chat.</summary>
    /// <param name="code">By which the client finds its words.</param>
    public void Tell(string code, params object[] values) =>
        Talk.Add($"#{code}#{string.Join('#', values.Select(value => Convert.ToString(value, CultureInfo.InvariantCulture)))}");

    /// <summary>Frees a seat. The strongest follows a leader; a guild without members is no more.</summary>
    public void Remove(Seat seat)
    {
        Seats.Remove(seat);
        if (seat.IsMember && MateOn(seat).Hero is { Membership: var left })
        {
            left.GuildID = 0;
            left.LastHydraFight = seat.LastHydraFight;
        }
        if (Members.MaxBy(mate => mate.Level) is not { } heir) Seats.Clear();
        else if (seat.Rank == GuildRankType.Leader) heir.Seat.Rank = GuildRankType.Leader;
    }

    public void HandOver(Seat heir)
    {
        Leader.Seat.Rank = GuildRankType.Officier;
        heir.Rank = GuildRankType.Leader;
    }

    public string DescriptionIn(string language) =>
        Description ?? $"{Stock(language, "stranger_guild_motto_", 8)}\n\n{Stock(language, "stranger_guild_rules_", 5)}";

    public string RequirementIn(string language) => Requirement ?? Stock(language, "stranger_guild_requirement_", 15);

    string Stock(string language, string group, int count) => TextFiles.Find(language, $"{group}{ID % count + 1}") ?? "";
}
