namespace KestroGames.PracticeWorld;

/// <summary>A building of a fortress or an underworld that is going up.</summary>
/// <param name="Building">By the number of its kind.</param>
/// <param name="Paid">Comes back when the work is called off.</param>
sealed record Construction(int Building, Job Job, Outlay Paid)
{
    /// <summary>The one whose building a command names first; any other is refused.</summary>
    public static Construction Named(Call call, Construction? running)
    {
        call.Refuse(running == null || running.Building != call.Int(0));
        return running;
    }
}
