namespace KestroGames.Engine;

/// <summary>A value on its way from one state to another. Starts by itself in the next frame, unless a sequence takes it.</summary>
public abstract class Tween
{
    public bool IsActive { get; protected internal set; } = true;
    public bool IsPlaying { get; protected internal set; } = true;
    public bool IsComplete { get; protected internal set; }

    /// <summary>Seconds, loops included; infinite for endless ones.</summary>
    public double Duration { get; protected internal set; }

    public float TimeScale { get; set; } = 1;

    /// <summary>Its end ends the tween silently.</summary>
    public object? Target { get; set; }

    public Tween Play() { IsPlaying = true; return this; }
    public Tween Pause() { IsPlaying = false; return this; }
    public virtual void Restart() { }
    public virtual void Rewind() { }

    /// <summary>Stops in place.</summary>
    public virtual void Kill() => IsActive = IsPlaying = false;

    /// <summary>Jumps to the end.</summary>
    public virtual void Complete(bool withCallbacks = true) { IsComplete = true; Kill(); }

    public Tween SetEase(Ease ease) => this;
    public Tween SetDelay(double seconds) => this;
    /// <param name="count">-1 for ever.</param>
    public Tween SetLoops(int count, Loop loop = Loop.Restart) => this;
    public Tween SetTarget(object target) { Target = target; return this; }
    /// <summary>Runs in real time, whatever <see cref="Time.Scale"/> says.</summary>
    public Tween InRealTime() => this;
    public Tween OnStart(Action call) => this;
    public Tween OnUpdate(Action call) => this;
    public Tween OnComplete(Action call) => this;
    public Tween OnKill(Action call) => this;

    /// <summary>Changes any value. Start values are read when it begins.</summary>
    public static ValueTween<float> Float(Func<float> get, Action<float> set, float to, double seconds) => new();
    public static ValueTween<int> Int(Func<int> get, Action<int> set, int to, double seconds) => new();
    public static ValueTween<Vector2> Vector(Func<Vector2> get, Action<Vector2> set, Vector2 to, double seconds) => new();
    public static ValueTween<Vector3> Vector(Func<Vector3> get, Action<Vector3> set, Vector3 to, double seconds) => new();
    public static ValueTween<Color> Colour(Func<Color> get, Action<Color> set, Color to, double seconds) => new();
    public static Tween Delayed(double seconds, Action call) => new Sequence().Interval(seconds).Call(call);

    public static void CompleteAll(object target, bool withCallbacks = true) { }
    public static void KillAll(object target) { }
    public static void KillEverything() { }
}
