namespace KestroGames.Engine;

/// <summary>Behaviour of a <see cref="SceneObject"/>. The hooks run in the order that <see cref="Main.Frame"/> describes.</summary>
public abstract class Component : ILiving
{
    readonly Hooks hooks;
    bool enabled = true;
    bool woken;
    bool running;
    bool started;

    protected Component() => hooks = Hooks.Of(GetType());

    public SceneObject Object { get; internal set; } = null!;
    public RectTransform Rect => Object.Rect;
    public bool Destroyed { get; private set; }

    /// <summary>Enabled, and active in the hierarchy.</summary>
    public bool Running => running;

    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value) return;
            enabled = value;
            Main.MarkDirty();
            RefreshActivity();
        }
    }

    public T? Get<T>() where T : class => Object.Get<T>();

    /// <summary>Starts a routine: at once up to its first wait, then at most one step a frame.
    /// Disabling the component ends it without running the rest.</summary>
    public Routine Run(IEnumerable<Wait> steps) => Routines.Start(this, steps);

    public void StopRoutines() => Routines.StopAll(this);

    /// <summary>Destroys this component alone.</summary>
    public void Destroy()
    {
        if (Destroyed) return;
        Enabled = false;
        Destroyed = true;
        Object.Remove(this);
        Main.Bury(this);
    }

    /// <summary>Once, at the first activation.</summary>
    protected internal virtual void OnWake() { }
    /// <summary>Whenever enabled and active in the hierarchy begins.</summary>
    protected internal virtual void OnEnabled() { }
    /// <summary>Whenever enabled and active in the hierarchy ends.</summary>
    protected internal virtual void OnDisabled() { }
    /// <summary>Once, before the first update.</summary>
    protected internal virtual void OnStart() { }
    protected internal virtual void OnFixedTick() { }
    protected internal virtual void OnUpdate() { }
    protected internal virtual void OnLateUpdate() { }
    /// <summary>In the layout step, when the own size changed.</summary>
    protected internal virtual void OnRectChanged() { }
    protected internal virtual void OnFocus(bool focused) { }
    protected internal virtual void OnPause(bool paused) { }
    protected internal virtual void OnLowMemory() { }
    /// <summary>At the end of the frame in which it was destroyed.</summary>
    protected internal virtual void OnDestroyed() { }

    internal void Wake()
    {
        if (woken) return;
        woken = true;
        Main.Guard(this, OnWake);
    }

    internal void RefreshActivity()
    {
        bool now = enabled && !Destroyed && Object.ActiveInHierarchy;
        if (now == running) return;
        running = now;
        if (now)
        {
            Main.Register(this, hooks, start: !started);
            Main.Guard(this, OnEnabled);
        }
        else
        {
            Main.Unregister(this, hooks);
            Routines.StopAll(this);
            Main.Guard(this, OnDisabled);
        }
    }

    internal void Start()
    {
        if (started || !running) return;
        started = true;
        Main.Guard(this, OnStart);
    }

    internal void End()
    {
        Destroyed = true;
        if (woken) Main.Guard(this, OnDestroyed);
    }

    internal Vector2 SeenSize { get; set; } = new(float.NaN);
}
