namespace KestroGames.PracticeWorld;

/// <summary>The special days of one world: forced ones, else one kind or another each weekend, for which nobody decorates the tavern.</summary>
sealed class Festival
{
    static readonly SpecialSubEvent[] Weekends =
    [
        SpecialSubEvent.XP | SpecialSubEvent.CleaningDay,
        SpecialSubEvent.EpicShop | SpecialSubEvent.EpicAdventure | SpecialSubEvent.Blacksmith,
        SpecialSubEvent.Gold | SpecialSubEvent.ArenaGold | SpecialSubEvent.FreeBeer,
    ];

    /// <summary>What counts until <see cref="Until"/>, whatever the calendar says.</summary>
    public SpecialEvent Event { get; set; }

    public SpecialSubEvent Days { get; set; }
    public long Until { get; set; }

    public void Force(SpecialEvent? special, SpecialSubEvent? days, long now)
    {
        if (Until <= now) (Event, Days) = (SpecialEvent.None, SpecialSubEvent.None);
        (Event, Days, Until) = (special ?? Event, days ?? Days, (now / Balance.Day + 2) * Balance.Day);
    }

    /// <param name="hasCalendar">Worlds in which chance repeats itself have no weekends.</param>
    public (SpecialEvent Event, SpecialSubEvent Days, long End) At(long now, bool hasCalendar)
    {
        if (Until > now) return (Event, Days, Until);
        var today = now / Balance.Day;
        // The first day of 1970 was a Thursday.
        var (week, day) = ((today + 3) / 7, (today + 3) % 7);
        return hasCalendar && day >= 5 ? (SpecialEvent.None, Weekends[week % Weekends.Length], (today + 7 - day) * Balance.Day) : default;
    }
}

partial class Hero
{
    (SpecialEvent Event, SpecialSubEvent Days, long End) Special => realm.Ledger.Part<Festival>(world).At(realm.Now, realm.HasCalendar);

    public bool Celebrates(SpecialSubEvent day) => Special.Days.HasFlag(day);

    /// <summary>How many times more there is of what a special day is about; 1 on all others.</summary>
    public int Times(SpecialSubEvent day) => Celebrates(day) ? SpecialDays.FactorOf(day.ToString()) : 1;

    sealed class FestivalSheets : Sheets
    {
        protected override IEnumerable<Sheet> List =>
        [
            new("tavernspecial", me => Wire.Number((long)me.Special.Event)),
            new("tavernspecialsub", me => Wire.Number((long)me.Special.Days)),
            new("tavernspecialend", me => Wire.Number(me.Special.End)),
            new("rewardsubevents", me => Wire.Number((long)me.Special.Days)),
        ];
    }
}

partial class Blessings
{
    /// <summary>A special event until tomorrow night; 0 for none.</summary>
    [Word] void Special(Hero me, long number) => Celebrate(me, (SpecialEvent)number, null);

    /// <summary>What is special about it: a mask.</summary>
    [Word] void Sub(Hero me, long mask) => Celebrate(me, null, (SpecialSubEvent)mask);

    void Celebrate(Hero me, SpecialEvent? special, SpecialSubEvent? days)
    {
        realm.Ledger.Part<Festival>(me.World).Force(special, days, realm.Now);
        me.Tavern.MakeOffers();
        me.Toilet.NewDay();
    }
}
