using System.Collections.Concurrent;

namespace KestroGames.Engine;

/// <summary>The one loop. Hosts push time and input in and take pictures out.</summary>
public static class Main
{
    const int MostFixedTicks = 5;

    static readonly ConcurrentQueue<Action> posted = new();
    static readonly List<Component> starting = [];
    static readonly List<Component> fixedTicked = [];
    static readonly List<Component> updated = [];
    static readonly List<Component> lateUpdated = [];
    static readonly List<Component> resized = [];
    static readonly List<ILiving> buried = [];
    static double fixedDebt;

    /// <summary>Frames a second, at the most.</summary>
    public static int FrameRate { get; set; } = 25;

    /// <summary>The top of the tree; scenes stand below it.</summary>
    public static SceneObject Root { get; private set; } = NewRoot();

    /// <summary>Something changed, so the next frame is drawn.</summary>
    public static bool Dirty { get; private set; } = true;

    public static void MarkDirty() => Dirty = true;

    /// <summary>Runs an action in a later frame on the main thread. The only member here that any thread may call.</summary>
    public static void Post(Action action) => posted.Enqueue(action);

    /// <summary>One frame, always in this order: clocks, pointer and keys, completions from outside, starts, fixed ticks,
    /// updates, routines, motion, late updates, layout, drawing if something changed, ends.</summary>
    /// <param name="seconds">Real time since the last frame.</param>
    /// <param name="draw">Draws the tree; called only when something changed.</param>
    public static void Frame(double seconds, Action? draw = null)
    {
        Time.Advance(seconds);
        Guard(null, Pointer.Dispatch);
        Input.Dispatch();
        Web.Deliver();
        RunPosted();
        StartNew();
        TickFixed();
        Each(updated, c => c.OnUpdate());
        Routines.Step(frameEnd: false);
        Motion.Step();
        Speakers.Step(seconds);
        Each(lateUpdated, c => c.OnLateUpdate());
        Guard(null, Layout.Settle);
        Guard(null, TellSizes);
        if (draw != null && Dirty)
        {
            Dirty = false;
            Guard(null, draw);
        }
        Routines.Step(frameEnd: true);
        Bury();
        Input.EndFrame();
    }

    /// <summary>Runs somebody's code; an exception is logged with its owner and stops nothing else.</summary>
    public static void Guard(Component? owner, Action action)
    {
        try
        {
            action();
        }
        catch (Exception e)
        {
            Report(owner, e);
        }
    }

    /// <summary>Calls everybody who subscribed; one that fails does not keep the others from hearing.</summary>
    public static void GuardEach<T>(T? subscribers, Action<T> call) where T : Delegate
    {
        foreach (var subscriber in Delegate.EnumerateInvocationList(subscribers)) Guard(null, () => call(subscriber));
    }

    /// <summary>Tells a failure with its owner's path.</summary>
    internal static void Report(Component? owner, Exception e)
    {
        var inner = e is System.Reflection.TargetInvocationException { InnerException: { } i } ? i : e;
        Log.Exception(owner == null ? "" : $"{owner.Object?.Path} ({owner.GetType().Name})", inner);
    }

    internal static void Register(Component component, Hooks hooks, bool start)
    {
        if (start) starting.Add(component);
        if (hooks.Fixed) fixedTicked.Add(component);
        if (hooks.Update) updated.Add(component);
        if (hooks.Late) lateUpdated.Add(component);
        if (hooks.Rect) resized.Add(component);
    }

    internal static void Unregister(Component component, Hooks hooks)
    {
        starting.Remove(component);
        if (hooks.Fixed) fixedTicked.Remove(component);
        if (hooks.Update) updated.Remove(component);
        if (hooks.Late) lateUpdated.Remove(component);
        if (hooks.Rect) resized.Remove(component);
    }

    internal static void Bury(ILiving dead) => buried.Add(dead);

    /// <summary>Tells every running component, for example of lost focus or low memory.</summary>
    public static void Tell(Action<Component> message)
    {
        foreach (var component in Root.GetAllBelow<Component>().Where(c => c.Running).ToArray())
            Guard(component, () => message(component));
    }

    static void RunPosted()
    {
        for (int waiting = posted.Count; waiting > 0 && posted.TryDequeue(out var action); waiting--)
            Guard(null, action);
    }

    static void StartNew()
    {
        if (starting.Count == 0) return;
        var now = starting.ToArray();
        starting.Clear();
        foreach (var component in now) component.Start();
    }

    static void TickFixed()
    {
        if (fixedTicked.Count == 0)
        {
            fixedDebt = 0;
            return;
        }
        fixedDebt += Time.Delta;
        for (int i = 0; i < MostFixedTicks && fixedDebt >= Time.FixedStep; i++)
        {
            fixedDebt -= Time.FixedStep;
            Each(fixedTicked, c => c.OnFixedTick());
        }
        if (fixedDebt >= Time.FixedStep) fixedDebt = 0;
    }

    static void Each(List<Component> components, Action<Component> call)
    {
        if (components.Count == 0) return;
        foreach (var component in components.ToArray())
        {
            if (!component.Running) continue;
            component.Start();
            try
            {
                call(component);
            }
            catch (Exception e)
            {
                Report(component, e);
            }
        }
    }

    static void TellSizes()
    {
        if (resized.Count == 0) return;
        foreach (var component in resized.ToArray())
        {
            var size = component.Rect.Size;
            if (!component.Running || component.SeenSize == size) continue;
            component.SeenSize = size;
            Guard(component, component.OnRectChanged);
        }
        Layout.Settle();
    }

    static void Bury()
    {
        while (buried.Count > 0)
        {
            var now = buried.ToArray();
            buried.Clear();
            foreach (var dead in now)
                if (dead is Component component) component.End();
                else if (dead is SceneObject o) End(o);
        }
    }

    static void End(SceneObject o)
    {
        foreach (var component in o.Components.ToArray()) component.End();
        foreach (var child in o.Rect.Children.ToArray()) End(child.Object);
    }

    static SceneObject NewRoot()
    {
        var root = new SceneObject("root");
        root.Rect.SizeDelta = Device.WindowSize;
        return root;
    }

    public static void Forget()
    {
        posted.Clear();
        foreach (var list in new[] { starting, fixedTicked, updated, lateUpdated, resized }) list.Clear();
        buried.Clear();
        Routines.Forget();
        fixedDebt = 0;
        FrameRate = 25;
        Dirty = true;
        Root = NewRoot();
        Root.RefreshActivity();
    }

    static Main() => Root.RefreshActivity();
}
