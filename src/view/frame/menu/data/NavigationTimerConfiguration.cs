namespace KestroGames.Varnquist.View.Panels;

/// <summary>Something a feature waits for.</summary>
/// <param name="type">Chooses the text, and what the menu makes of an event.</param>
public sealed class NavigationTimerConfiguration(ConditionType type, Func<double> secondsLeft, Func<double>? totalDuration = null,
    Func<int>? resources = null, Func<bool>? applies = null)
{
    public ConditionType ConditionType => type;
    public bool PreConditionsFulfilled => applies?.Invoke() != false;
    public double SecondsLeft => PreConditionsFulfilled ? secondsLeft() : 0;
    public double TotalDuration => PreConditionsFulfilled ? totalDuration?.Invoke() ?? 0 : 0;
    /// <summary>What it costs to wait no longer.</summary>
    public int Resources => resources?.Invoke() ?? 0;
    public bool Runs => SecondsLeft > 0;
}
