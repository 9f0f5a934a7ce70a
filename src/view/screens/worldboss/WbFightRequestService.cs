namespace KestroGames.Varnquist.View.Components;

/// <summary>Polls for something that looks at its clocks every second.</summary>
public sealed class WbFightRequestService
{
    readonly WorldBossPollAction pollWithTimeout = new();
    bool forcePollIsRunning;

    /// <summary>At once, unless the last such poll has not ended yet. Tells whether one went out.</summary>
    public bool ForcePollRequest()
    {
        if (forcePollIsRunning) return false;
        forcePollIsRunning = true;
        new WorldBossPollAction { Force = true, Ended = _ => forcePollIsRunning = false }.Execute();
        return true;
    }

    public void SendPollRequestWithTimeout() => pollWithTimeout.Execute();
}
