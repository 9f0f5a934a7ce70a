namespace KestroGames.PracticeWorld;

sealed class EventSheets : Sheets
{
    /// <summary>Tells the times of one kind of event and leaves those of the others as they were.</summary>
    public const string Status = "eventstatus";

    /// <summary>Before the events' own sheets, which are read in the light of their times.</summary>
    protected override int Place => -1;

    protected override IEnumerable<Sheet> List =>
    [
        new("tavernspecial", me => Wire.Number((long)me.Holiday.Event)),
        new("tavernspecialsub", me => Wire.Number((long)me.Holiday.Days)),
        new("tavernspecialend", me => Wire.Number(me.Holiday.End)),
        new("rewardsubevents", me => Wire.Number((long)me.Holiday.Days)),
        new("iadungeontime", me => LegendaryTimes(me.EventOf(CurrentEventType.LegendaryDungeon), me.Realm.Now)),
        new("gttime", me => TournamentTimes(me.EventOf(CurrentEventType.Hellevator))),
        new(Status, me => me.Event is { } run && TravelsInStatus(run.Kind) ? Wire.Numbers((long)run.Kind, run.Theme, run.Start, run.End, run.ClaimEnd) : null),
    ];

    /// <summary>Takes the times of a run that was ended by force away from the client. The next run's follow in the answer after.</summary>
    public static void Withdraw(Hero me, TimedEvent run)
    {
        if (TravelsInStatus(run.Kind)) me.Notices.Add(Status, Wire.Numbers((long)run.Kind, 0, 0, 0, 0));
    }

    static bool TravelsInStatus(CurrentEventType kind) => kind is not (CurrentEventType.LegendaryDungeon or CurrentEventType.Hellevator);

    /// <summary>The end of the grace period is told only from the opening: the client would take the days before for a part of it.</summary>
    static string LegendaryTimes(TimedEvent? run, long now) =>
        run == null ? Wire.Numbers(0, 0, 0, 0) : Wire.Numbers(run.Theme, run.Start, run.End, now < run.Start ? 0 : run.ClaimEnd);

    static string TournamentTimes(TimedEvent? run) => run == null ? Wire.Numbers(0, 0, 0, 0) : Wire.Numbers(run.Start, run.End, run.Theme, run.ClaimEnd);
}
