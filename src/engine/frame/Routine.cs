/*
 * Wraps an iterator whose yielded Wait values decide when it may go on. Routines steps it once at
 * the start, then polls Ready each frame and calls Step when that holds; an ended routine is
 * dropped from its list.
 */
namespace KestroGames.Engine;

/// <summary>A sequence of steps spread over frames.</summary>
public sealed class Routine
{
    readonly IEnumerator<Wait> steps;
    Wait wait;
    double due;
    bool isStepping;

    internal Routine(Component owner, IEnumerable<Wait> steps)
    {
        Owner = owner;
        this.steps = steps.GetEnumerator();
    }

    public bool Ended { get; private set; }

    internal Component Owner { get; }
    internal bool WaitsForFrameEnd => wait.Reason == Wait.Kind.FrameEnd;

    /// <summary>Ends it without running the rest. One that ends itself on its way runs on to its next wait.</summary>
    public void Stop()
    {
        if (Ended) return;
        Ended = true;
        // Disposing runs the iterator's pending finally blocks. During a step that is left to
        // Step, once MoveNext has returned.
        if (!isStepping) Main.Guard(Owner, steps.Dispose);
    }

    internal bool Ready => wait.Reason switch
    {
        Wait.Kind.Seconds => Time.Now >= due,
        Wait.Kind.RealSeconds => Time.Real >= due,
        Wait.Kind.Until => wait.Test!(),
        _ => true,
    };

    internal void Step()
    {
        if (Ended) return;
        // Stays false if MoveNext throws, so unless Guard passes the exception on, the routine
        // ends below.
        bool more = false;
        isStepping = true;
        Main.Guard(Owner, () => more = steps.MoveNext());
        isStepping = false;
        if (Ended)
        {
            Main.Guard(Owner, steps.Dispose);
            return;
        }
        if (!more)
        {
            Ended = true;
            return;
        }
        wait = steps.Current;
        // Seconds(0.5) yielded at Now 10 is due at 10.5.
        due = (wait.Reason == Wait.Kind.RealSeconds ? Time.Real : Time.Now) + wait.Span;
    }
}
