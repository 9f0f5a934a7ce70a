namespace KestroGames.Engine;

/// <summary>A value on its way from one state to another. Starts by itself in the next frame, unless a sequence takes it.
/// When two change the same value, the one that started later wins.</summary>
public abstract class Tween
{
    double waited;
    bool begun;

    protected Tween() => Motion.Add(this);

    public bool IsActive { get; private set; } = true;
    public bool IsPlaying { get; private set; } = true;
    public bool IsComplete { get; private set; }

    /// <summary>Seconds, loops included but not the delay; infinite for endless ones. Known before the start.</summary>
    public double Duration => Loops < 0 ? double.PositiveInfinity : Exact(Turn * Loops);

    public float TimeScale { get; set; } = 1;

    /// <summary>Its end ends the tween silently.</summary>
    public object? Target { get; set; }

    internal double Delay { get; set; }
    internal int Loops { get; set; } = 1;
    internal Loop LoopKind { get; set; }
    internal Ease Ease { get; set; }
    internal bool RealTime { get; set; }
    internal Action? Updated, Completed;

    /// <summary>The sequence that moves it.</summary>
    internal Sequence? Owner { get; set; }
    internal int Born { get; } = Time.Frame;
    internal bool Begun => begun;

    /// <summary>Seconds of one turn.</summary>
    protected internal abstract double Turn { get; }

    /// <summary>0 to 1 within the turn.</summary>
    internal double Progress
    {
        get
        {
            double time = Math.Clamp(waited - Delay, 0, Duration);
            return Turn <= 0 ? 1 : Split(time).Within / Turn;
        }
    }

    internal bool Stopped => !IsActive || Owner is { Stopped: true };

    /// <summary>What it moved is gone.</summary>
    internal virtual bool Orphaned => Target is ILiving { Destroyed: true };

    // ---- control

    public void Restart()
    {
        Rewind();
        IsPlaying = true;
    }

    /// <summary>Back to the start values, paused; also after its end.</summary>
    public void Rewind()
    {
        Reset();
        waited = 0;
        IsPlaying = IsComplete = false;
        if (IsActive) return;
        IsActive = true;
        Motion.AddAgain(this);
    }

    /// <summary>Stops in place.</summary>
    public void Kill() => IsActive = IsPlaying = false;

    /// <summary>Jumps to the end; an endless one to the end of its turn.</summary>
    /// <param name="withCallbacks">Also runs the callbacks inserted between here and the end. Those for the end itself always run.</param>
    public void Complete(bool withCallbacks = true)
    {
        if (!IsActive) return;
        double end = Duration;
        if (double.IsInfinity(end)) end = (Split(Math.Max(0, waited - Delay)).Number + 1) * Turn;
        if (double.IsFinite(end)) MoveTo(end, withCallbacks);
        Finish();
    }

    internal void SetPlaying(bool playing) => IsPlaying = playing;

    // ---- movement

    internal void Advance(double seconds)
    {
        waited += seconds * TimeScale;
        double time = Exact(waited - Delay);
        if (time < 0) return;
        MoveTo(Math.Min(time, Duration), callbacks: true);
        if (time >= Duration) Finish();
    }

    /// <summary>Brings the tween to a moment of its own time, delay not counted.</summary>
    internal void MoveTo(double time, bool callbacks)
    {
        if (!begun)
        {
            begun = true;
            Begin();
        }
        Apply(time, callbacks);
        if (callbacks) Raise(Updated);
        bool atEnd = time >= Duration;
        if (atEnd && !IsComplete && Owner != null && callbacks) Raise(Completed);
        IsComplete = atEnd;
    }

    /// <summary>Jumps within the first turn, for a state that begins in its middle.</summary>
    internal void Seek(double part)
    {
        double time = double.IsFinite(Turn) ? Turn * part : 0;
        waited = Delay + time;
        MoveTo(Math.Min(time, Duration), callbacks: false);
    }

    /// <summary>Writes the start values again and forgets them.</summary>
    internal void Reset()
    {
        if (begun) Return();
        begun = IsComplete = false;
    }

    /// <summary>Reads the start values.</summary>
    protected abstract void Begin();
    protected abstract void Apply(double time, bool callbacks);
    protected abstract void Return();

    /// <summary>The next turn of a sequence that adds on: go on from where this one ended.</summary>
    protected internal abstract void Continue();

    /// <summary>The turn that a moment lies in, and the seconds within it.</summary>
    protected (int Number, double Within) Split(double time)
    {
        double turn = Turn;
        if (turn <= 0 || double.IsInfinity(turn)) return (Loops < 0 ? 0 : Loops - 1, Math.Min(time, turn));
        int number = (int)Math.Floor(Exact(time / turn));
        return Loops >= 0 && number >= Loops ? (Loops - 1, turn) : (number, Math.Max(0, Exact(time - number * turn)));
    }

    /// <summary>All times lie on one fine grid. Sums of frame times and of steps never quite meet otherwise,
    /// and a step would wait for one more frame.</summary>
    internal static double Exact(double seconds) => Math.Round(seconds, 5);

    internal void Raise(Action? callback)
    {
        if (callback != null) Main.Guard(Target as Component, callback);
    }

    void Finish()
    {
        if (!IsActive) return;
        IsComplete = true;
        Kill();
        Raise(Completed);
    }

    // ---- making

    /// <summary>Changes any value. Start values are read when it begins.</summary>
    public static ValueTween<float> Float(Func<float> get, Action<float> set, float to, double seconds) => new(get, set, to, seconds, float.Lerp);

    /// <summary>Calls <paramref name="set"/> once for each new value.</summary>
    public static ValueTween<int> Int(Func<int> get, Action<int> set, int to, double seconds)
    {
        int? last = null;
        return new(get, SetNew, to, seconds, (a, b, t) => (int)Math.Round(a + ((double)b - a) * t));

        void SetNew(int value)
        {
            if (last == value) return;
            last = value;
            set(value);
        }
    }

    public static ValueTween<Vector2> Vector(Func<Vector2> get, Action<Vector2> set, Vector2 to, double seconds) => new(get, set, to, seconds, Vector2.Lerp);
    public static ValueTween<Vector3> Vector(Func<Vector3> get, Action<Vector3> set, Vector3 to, double seconds) => new(get, set, to, seconds, Vector3.Lerp);
    public static ValueTween<Color> Colour(Func<Color> get, Action<Color> set, Color to, double seconds) =>
        new(get, set, to, seconds, (a, b, t) => t == 1 ? b : Color.Lerp(a, b, t));

    public static Tween Delayed(double seconds, Action call) => new Sequence().Interval(seconds).Call(call);

    // ---- all of a target

    /// <param name="target">What the tweens were given as target. An object or its rectangle stands for all its components.</param>
    public static void CompleteAll(object target, bool withCallbacks = true)
    {
        foreach (var tween in Motion.Of(target)) tween.Complete(withCallbacks);
    }

    /// <summary>Stops them in place.</summary>
    public static void KillAll(object target)
    {
        foreach (var tween in Motion.Of(target)) tween.Kill();
    }

    public static void KillEverything() => Motion.KillEverything();
}
