/*
 * Plays steps placed on a line of time that runs from 0 to length. Apply splits its time into a
 * turn number and the seconds within it, finishes the turns in between one by one, and lets Place
 * work in Yoyo and the ease. Move then compares the result with placed and walks the steps Forward
 * or Backward. Inserted tweens get this sequence as Owner, so Motion no longer advances them and
 * MoveTo is called on them from here. Done marks steps that need no further forward move.
 */
namespace KestroGames.Engine;

/// <summary>Tweens, pauses and callbacks in order; sequences can stand in sequences. What they move belongs to the sequence,
/// so give it a target of its own when others shall complete or kill it.</summary>
public sealed class Sequence : Tween
{
    /// <summary>A tween or a callback at its time.</summary>
    sealed class Step(double at, Tween? tween, Action? call)
    {
        public double At { get; } = Exact(at);
        public Tween? Tween => tween;
        public Action? Call => call;
        public bool Done { get; set; }
    }

    readonly List<Step> steps = [];
    double length, last;
    double placed;
    int turn;

    protected internal override double Turn => length;

    /// <summary>A sequence without a target ends when everything it moves is gone.</summary>
    internal override bool Orphaned
    {
        get
        {
            if (Target != null) return base.Orphaned;
            // Tweens without a target don't count, and one living target is enough to go on. With
            // nothing to judge by, the sequence is not orphaned.
            bool any = false;
            foreach (var step in steps)
            {
                if (step.Tween is not { } tween || (tween is not Sequence && tween.Target == null)) continue;
                if (!tween.Orphaned) return false;
                any = true;
            }
            return any;
        }
    }

    public Sequence Append(Tween tween) => Insert(length, tween);

    /// <summary>Together with the one before.</summary>
    public Sequence Join(Tween tween) => Insert(last, tween);

    public Sequence Insert(double at, Tween tween)
    {
        if (tween.Owner != null) throw new InvalidOperationException("a tween stands in one sequence only");
        tween.Owner = this;
        Put(new(at, tween, null));
        // Delay and Duration are read once here, so set them before inserting; later changes don't
        // lengthen the sequence.
        length = Math.Max(length, Exact(at + tween.Delay + tween.Duration));
        return this;
    }

    public Sequence Interval(double seconds)
    {
        // A Join after a pause starts together with the pause, not behind it.
        last = length;
        length = Exact(length + seconds);
        return this;
    }

    public Sequence Call(Action call) => Call(length, call);

    /// <summary>Runs whenever the sequence passes that time forwards.</summary>
    public Sequence Call(double at, Action call)
    {
        Put(new(at, null, call));
        length = Math.Max(length, Exact(at));
        return this;
    }

    /// <summary>Steps lie in the order of their times, equal ones as they came: later ones overwrite earlier ones.</summary>
    void Put(Step step)
    {
        last = step.At;
        int place = steps.Count;
        while (place > 0 && steps[place - 1].At > step.At) place--;
        steps.Insert(place, step);
    }

    protected override void Begin()
    {
        turn = 0;
        placed = 0;
        foreach (var step in steps) step.Done = false;
    }

    protected override void Apply(double time, bool callbacks)
    {
        var (goal, within) = Split(time);
        while (turn < goal && !Stopped)
        {
            Move(Place(Turn), callbacks);
            // A yoyo turn begins where the last one ended, so just the other kinds start over.
            if (LoopKind != Loop.Yoyo) BeginTurn();
            turn++;
        }
        while (turn > goal && !Stopped)
        {
            Move(Place(0), callbacks);
            turn--;
            if (LoopKind != Loop.Yoyo) Move(Place(Turn), callbacks: false);
        }
        Move(Place(within), callbacks);
    }

    /// <summary>Time on the line of the steps.</summary>
    double Place(double within)
    {
        double length = Turn;
        // Odd yoyo turns run backwards: 1 second into a 3 second turn is place 2.
        if (LoopKind == Loop.Yoyo && turn % 2 == 1) within = length - within;
        if (Ease == Ease.Linear || length <= 0 || double.IsInfinity(length)) return within;
        // Eases such as Back leave 0 to 1; the clamp keeps the place on the line.
        return Math.Clamp(Eases.At(Ease, (float)(within / length)), 0, 1) * length;
    }

    void Move(double to, bool callbacks)
    {
        double from = placed;
        placed = to;
        if (to >= from) Forward(to, callbacks);
        else Backward(from, to);
    }

    void Forward(double to, bool callbacks)
    {
        for (int i = 0; i < steps.Count && steps[i].At <= to && !Stopped; i++)
        {
            var step = steps[i];
            if (step.Done) continue;
            if (step.Tween is not { } tween)
            {
                // Done is set even without callbacks, so a call skipped in a silent jump is not
                // made up for later.
                step.Done = true;
                if (callbacks) Raise(step.Call);
                continue;
            }
            double time = Exact(to - step.At - tween.Delay);
            if (time < 0) continue;
            step.Done = time >= tween.Duration || tween.Orphaned;
            if (!tween.Orphaned && tween.IsActive) tween.MoveTo(Math.Min(time, tween.Duration), callbacks);
        }
    }

    void Backward(double from, double to)
    {
        // Later steps are undone first, so where two write the same value the earlier one has the
        // last word.
        for (int i = steps.Count - 1; i >= 0 && !Stopped; i--)
        {
            var step = steps[i];
            if (step.At > from) continue;
            // Passing this time forwards again shall run the step again.
            if (step.At >= to) step.Done = false;
            if (step.Tween is not { Begun: true, Orphaned: false } tween) continue;
            double time = Exact(to - step.At - tween.Delay);
            if (time >= tween.Duration) continue;
            step.Done = false;
            tween.MoveTo(Math.Max(0, time), callbacks: false);
        }
    }

    void BeginTurn()
    {
        placed = 0;
        // In reverse, so the value left behind is the first step's start: after 0 to 1 and 1 to 3,
        // resetting writes 1 and then 0.
        for (int i = steps.Count - 1; i >= 0; i--)
        {
            steps[i].Done = false;
            if (LoopKind == Loop.Incremental) steps[i].Tween?.Continue();
            else steps[i].Tween?.Reset();
        }
    }

    protected override void Return()
    {
        for (int i = steps.Count - 1; i >= 0; i--) steps[i].Tween?.Reset();
    }

    protected internal override void Continue()
    {
        turn = 0;
        placed = 0;
        foreach (var step in steps)
        {
            step.Done = false;
            step.Tween?.Continue();
        }
    }
}
