using System.Text.Json.Serialization;

namespace KestroGames.PracticeWorld;

/// <summary>The guild tournament of one world: its days, what the players' guilds have booked in it, and who holds its medals.</summary>
sealed class Hotel
{
    const int SignUpHours = 23;

    static readonly GuildSpecialFlags[] medals =
        [GuildSpecialFlags.GuildTournamentGold, GuildSpecialFlags.GuildTournamentSilver, GuildSpecialFlags.GuildTournamentBronze];

    [JsonIgnore] public Clubs Clubs { get; set; } = null!;

    /// <summary>The last one that began. It is kept, so that it is also brought to its end if nobody comes until it has left.</summary>
    public TimedEvent? Run { get; set; }

    /// <summary>The day that is being played, counted from 1970; after the end, the one behind the last.</summary>
    public long Day { get; set; }

    public bool IsOver { get; set; }
    public long SignUpEnd { get; set; }

    /// <summary>By guild; only those in which a player rides the lift have one.</summary>
    public Dictionary<int, Booking> Bookings { get; set; } = [];

    /// <summary>The first three guilds, until the next tournament is announced.</summary>
    public int[] Winners { get; set; } = [];

    public long DayStart => Day * Balance.Day;
    public long DayEnd => Math.Min(DayStart + Balance.Day, Run!.End);

    /// <summary>The clock of the climb, which stops at the end.</summary>
    public long Now => Math.Min(Clubs.Realm.Now, Run!.End);

    /// <summary>What acts beside every snack today.</summary>
    public Snack Bonus => Snack.OfDay(Day);

    /// <summary>The best first.</summary>
    public List<(Club Guild, long Points)> Ranking =>
        [.. Clubs.All.Select(guild => (Guild: guild, PartyOf(guild).Points)).OrderByDescending(line => line.Points).ThenBy(line => line.Guild.ID)];

    public Party PartyOf(Club guild) => new(this, guild);

    public int RankOf(Club guild) => 1 + Ranking.FindIndex(line => line.Guild.ID == guild.ID);

    public GuildSpecialFlags MedalOf(Club guild) => medals.ElementAtOrDefault(Array.IndexOf(Winners, guild.ID));

    /// <param name="present">The tournament in the town's portal; null for none.</param>
    public void Settle(TimedEvent? present)
    {
        if (present != null && present.ID == Run?.ID && present != Run) Move(present);
        PassDays();
        if (present == null || present.ID == Run?.ID) return;
        IsOver = false;
        Bookings = [];
        Winners = [];
        Move(present);
        PassDays();
    }

    /// <summary>A developer's word may have brought its start forward.</summary>
    void Move(TimedEvent run)
    {
        bool hasNewStart = run.ID != Run?.ID || run.Start != Run.Start;
        Run = run;
        if (hasNewStart) BeginDay(Math.Max(run.Start / Balance.Day, Clubs.Realm.Today));
    }

    void BeginDay(long day) => (Day, SignUpEnd) = (day, day * Balance.Day + SignUpHours * Balance.Hour);

    void PassDays()
    {
        while (Run != null && !IsOver && DayEnd <= Clubs.Realm.Now)
        {
            foreach (var guild in Bookings.Keys.Select(id => Clubs.Find(id)).OfType<Club>()) PartyOf(guild).EndDay();
            IsOver = DayEnd == Run.End;
            BeginDay(Day + 1);
            if (IsOver) Winners = [.. Ranking.Take(medals.Length).Select(line => line.Guild.ID)];
        }
    }
}
