namespace KestroGames.PracticeWorld;

/// <summary>One run of one of the events that take turns in the town's portal. Times are seconds since 1970.</summary>
/// <param name="ID">Tells this run from every other, also when a developer's word moves its times: store it beside the progress.</param>
/// <param name="Theme">Of the legendary dungeon; 1 for the others.</param>
sealed record TimedEvent(CurrentEventType Kind, long ID, int Theme, long Start, long End, long ClaimEnd)
{
    public EventPhase PhaseAt(long now) =>
        now < Start ? EventPhase.Announced : now < End ? EventPhase.Open : now < ClaimEnd ? EventPhase.Claim : EventPhase.Off;

    /// <summary>The same run with its present phase ending at another moment. The later phases keep their lengths.</summary>
    public TimedEvent EndPhase(long now, long moment) => PhaseAt(now) switch
    {
        EventPhase.Announced => this with { Start = moment, End = moment + End - Start, ClaimEnd = moment + ClaimEnd - Start },
        EventPhase.Open => this with { End = moment, ClaimEnd = moment + ClaimEnd - End },
        _ => this with { ClaimEnd = moment },
    };
}
