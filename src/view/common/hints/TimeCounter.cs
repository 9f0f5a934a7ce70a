/*
 * Works out the whole seconds left until EndTime and writes them to the text only when their
 * number changes. OnStart notes the start and sets an end if there is none.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Counts down in minutes and seconds, and stays at nothing.</summary>
public sealed class TimeCounter : Component
{
    const float UsualSeconds = 70;

    RichText? text;
    /// <summary>
    /// Below any possible duration, so that the first update writes even 00:00.
    /// </summary>
    int shown = -1;

    /// <summary>In the game's time.</summary>
    public double StartTime { get; set; }
    public double EndTime { get; set; }

    /// <summary>
    /// Fractions are cut off: 61.9 seconds left show as 01:01, and past the end it remains 0.
    /// </summary>
    public int Duration => Math.Max(0, (int)(EndTime - Time.Now));
    public int Minutes => Duration / 60;
    public int Seconds => Duration % 60;

    protected override void OnStart()
    {
        text = Get<RichText>();
        StartTime = Time.Now;
        // An end of 0 counts as not set; one set before the start is kept.
        if (EndTime == 0) EndTime = StartTime + UsualSeconds;
    }

    protected override void OnUpdate()
    {
        if (text == null || shown == Duration) return;
        shown = Duration;
        text.Markup = $"{Minutes:00}:{Seconds:00}";
    }
}
