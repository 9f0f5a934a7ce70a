using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>
/// A sensible player who comes every day and buys nothing. In the morning he uses up his thirst, and makes the round of the town between
/// two expeditions. He looks in again at noon and in the evening, and stands guard at night.
/// </summary>
sealed class DailyPlayer
{
    const int Morning = 7, Noon = 14, Evening = 20;

    readonly TavernHabit tavern;
    readonly GuardHabit guard;
    readonly GuildHabit guild;
    readonly Habit[] round, tidying;

    public DailyPlayer(Hero me)
    {
        Me = me;
        tavern = new(this);
        guard = new(this);
        guild = new(this);
        tidying = [new WardrobeHabit(this), new WitchHabit(this), new ToiletHabit(this), new SmithHabit(this), new SellingHabit(this)];
        round =
        [
            guard, new UnlockHabit(this), new StableHabit(this), new PostHabit(this), new WheelHabit(this), new GamblerHabit(this),
            new ArenaHabit(this), new DungeonHabit(this), new PortalHabit(this), new FortressHabit(this), new UnderworldHabit(this),
            new PetHabit(this), guild, new ManagerHabit(this), new LegendaryHabit(this), new CircusHabit(this), new TournamentHabit(this),
            new WorldBossHabit(this), new TravelingDungeonHabit(this), new CuriousHabit(this), new ShopHabit(this), new TaskHabit(this),
            new TrainingHabit(this),
        ];
    }

    public Hero Me { get; }

    public IEnumerable<Habit> Habits => [tavern, .. round, .. tidying];

    /// <summary>From now to the evening.</summary>
    public void LiveADay()
    {
        WaitUntil(Morning);
        do MakeTheRound();
        while (tavern.SetsOut());
        WaitUntil(Noon);
        MakeTheRound();
        WaitUntil(Evening);
        MakeTheRound();
        guard.Begin();
    }

    public void Sleep() => Wait(Me.Realm.Midnight + Morning * Balance.Hour - Me.Realm.Now);

    /// <summary>Only a guild's fights pay somebody who does nothing.</summary>
    public void Wait(long seconds)
    {
        Clock.Advance(TimeSpan.FromSeconds(Math.Max(0, seconds)));
        guild.Courier.Book(Me.Settle);
    }

    /// <summary>Uses what is of use in the backpack, and gets rid of the rest.</summary>
    public void Tidy()
    {
        if (Array.TrueForAll(Me.Bags.Backpack, item => item == null)) return;
        foreach (var habit in tidying) habit.Visit();
    }

    void WaitUntil(int hour) => Wait(Me.Realm.Today * Balance.Day + hour * Balance.Hour - Me.Realm.Now);

    void MakeTheRound()
    {
        foreach (var habit in round)
        {
            habit.Visit();
            Tidy();
        }
    }
}
