namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Asks how the siege stands; unless it is forced, once a minute at most.</summary>
public sealed class WorldBossPollAction : AUIAction
{
    const double PollInterval = 60;

    /// <summary>In seconds since the program began.</summary>
    public static double LastPoll { get; set; }

    public bool Force { get; init; }
    /// <summary>Gets the answer, or null where none came.</summary>
    public Action<Response?>? Ended { get; init; }
    /// <summary>The same, for what opens then, unless the player has gone elsewhere.</summary>
    public Action<Response?>? Open { get; init; }

    public override bool CanExecute => base.CanExecute && (Force || Time.Real - LastPoll >= PollInterval);

    protected override void DoExecute()
    {
        LastPoll = Time.Real;
        var poll = new WorldBossEventPollRequest { Ended = Ended };
        if (Open == null) poll.Execute();
        else poll.SendThenOpen(Open);
    }

    static void Forget() => LastPoll = 0;
}
