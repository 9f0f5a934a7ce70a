namespace KestroGames.PracticeWorld;

/// <summary>What developers' words have forced on one world, whatever the calendar says.</summary>
sealed class Festival
{
    /// <summary>What counts until <see cref="Until"/>.</summary>
    public SpecialEvent Event { get; set; }

    public SpecialSubEvent Days { get; set; }
    public long Until { get; set; }

    /// <summary>Stands in the portal until it is over.</summary>
    public TimedEvent? Forced { get; set; }

    /// <summary>The calendar's run that was switched off.</summary>
    public long CancelledID { get; set; }

    /// <summary>Counts until its end; one of no kind switches the calendar's off.</summary>
    public TaskEvent? ForcedTasks { get; set; }

    /// <summary>Until tomorrow night. What is null stays as it was forced before.</summary>
    public void Force(SpecialEvent? special, SpecialSubEvent? days, long now)
    {
        if (Until <= now)
        {
            Event = SpecialEvent.None;
            Days = SpecialSubEvent.None;
        }
        Event = special ?? Event;
        Days = days ?? Days;
        Until = (now / Balance.Day + 2) * Balance.Day;
    }
}

partial class Hero
{
    public Festival Festival => realm.Ledger.Part<Festival>(world);

    /// <summary>What is special about today.</summary>
    public Holiday Holiday => Festival is var forced && forced.Until > realm.Now ? new(forced.Event, forced.Days, forced.Until)
        : realm.HasCalendar ? Calendar.HolidayOn(realm.Today)
        : default;

    /// <summary>The event in the town's portal, from its announcement to the end of claiming; null for none.</summary>
    public TimedEvent? Event
    {
        get
        {
            if (Festival.Forced is { } forced && forced.ClaimEnd > realm.Now) return forced;
            var due = Calendar.EventOn(realm.Today);
            return realm.HasCalendar && due.ID != Festival.CancelledID ? due : null;
        }
    }

    /// <summary>The second list of tasks; null for none.</summary>
    public TaskEvent? TaskEvent => Festival.ForcedTasks is { } forced && forced.End > realm.Now ? (forced.Type == DailyTaskTierType.None ? null : forced)
        : realm.HasCalendar ? Calendar.TasksOn(realm.Today)
        : null;

    /// <summary>Null while it is another kind's turn.</summary>
    public TimedEvent? EventOf(CurrentEventType kind) => Event is { } current && current.Kind == kind ? current : null;

    public EventPhase PhaseOf(CurrentEventType kind) => EventOf(kind)?.PhaseAt(realm.Now) ?? EventPhase.Off;

    public bool Celebrates(SpecialSubEvent day) => Holiday.Days.HasFlag(day);

    /// <summary>How many times more there is of what a special day is about; 1 on all others.</summary>
    public int Times(SpecialSubEvent day) => Celebrates(day) ? SpecialDays.FactorOf(day.ToString()) : 1;
}
