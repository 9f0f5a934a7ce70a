namespace KestroGames.PracticeWorld;

partial class Blessings
{
    /// <summary>A special event until tomorrow night; 0 for none.</summary>
    [Word] void Special(Hero me, long number) => Celebrate(me, (SpecialEvent)number, null);

    /// <summary>What is special about it: a mask.</summary>
    [Word] void Sub(Hero me, long mask) => Celebrate(me, null, (SpecialSubEvent)mask);

    // These five take an EventPhase: 0 off, 1 soon, 2 open, 3 claim.
    [Word] void Legendary(Hero me, long phase) => Stage(me, CurrentEventType.LegendaryDungeon, phase);
    [Word] void Circus(Hero me, long phase) => Stage(me, CurrentEventType.Circus, phase);
    [Word] void Tournament(Hero me, long phase) => Stage(me, CurrentEventType.Hellevator, phase);
    [Word] void WorldBoss(Hero me, long phase) => Stage(me, CurrentEventType.WorldBoss, phase);
    [Word] void Traveling(Hero me, long phase) => Stage(me, CurrentEventType.TravelingDungeon, phase);

    /// <summary>Ends the present phase of the portal's event in so many seconds.</summary>
    [Word]
    void EventLeft(Hero me, long seconds) => Replace(me, me.Event?.EndPhase(realm.Now, realm.Now + Math.Clamp(seconds, 0, int.MaxValue)));

    void Celebrate(Hero me, SpecialEvent? special, SpecialSubEvent? days)
    {
        me.Festival.Force(special, days, realm.Now);
        me.Renew();
    }

    /// <summary>A run that is on goes forward with what was won in it; going back begins a new one.</summary>
    void Stage(Hero me, CurrentEventType kind, long number)
    {
        var phase = (EventPhase)Math.Clamp(number, 0, (long)EventPhase.Claim);
        long now = realm.Now;
        var run = Calendar.EventFrom(realm.Today, kind, phase) with { ID = Math.Max(now, me.Festival.Forced?.ID + 1 ?? 0) };
        if (me.EventOf(kind) is { } present && present.PhaseAt(now) <= phase)
        {
            run = present.PhaseAt(now) == phase ? present
                : present.PhaseAt(now) == EventPhase.Open ? present.EndPhase(now, now)
                : run with { ID = present.ID, Theme = present.Theme };
        }
        Replace(me, phase == EventPhase.Off ? null : run);
    }

    /// <summary>Puts a run, or none, into the portal. What the calendar had there does not come back.</summary>
    void Replace(Hero me, TimedEvent? run)
    {
        var former = me.Event;
        me.Festival.Forced = run;
        me.Festival.CancelledID = Calendar.EventOn(realm.Today).ID;
        if (former != null && former.Kind != me.Event?.Kind) EventSheets.Withdraw(me, former);
    }
}
