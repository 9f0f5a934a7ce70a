namespace KestroGames.Engine;

/// <summary>Keys, fingers and the selected object. Answers stay the same all through a frame.</summary>
public static class Input
{
    static readonly HashSet<Key> held = [], down = [], up = [], spent = [];
    static readonly Queue<Action> waiting = new();
    static SceneObject? selected;

    public static IReadOnlyList<Touch> Touches { get; internal set; } = [];

    /// <summary>Pixels that an on-screen keyboard covers.</summary>
    public static float KeyboardHeight { get; set; }

    /// <summary>The one selected object. Null ends an edit.</summary>
    public static SceneObject? Selected
    {
        get => selected;
        set
        {
            if (selected == value) return;
            var former = selected;
            selected = value;
            foreach (var s in former.Alive()?.GetAll<ISelect>().ToArray() ?? []) Main.Guard(s as Component, s.OnDeselect);
            if (selected != value) return;
            foreach (var s in value.Alive()?.GetAll<ISelect>().ToArray() ?? []) Main.Guard(s as Component, s.OnSelect);
        }
    }

    public static bool WentDown(Key key) => down.Contains(key) && !spent.Contains(key);
    public static bool WentUp(Key key) => up.Contains(key) && !spent.Contains(key);
    public static bool Held(Key key) => held.Contains(key);

    /// <summary>Whether a key is down, or came up in this frame.</summary>
    public static bool UsesKeys => held.Count > 0 || up.Count > 0;

    /// <summary>Any key, mouse button or finger.</summary>
    public static bool AnyHeld => held.Count > 0 || Pointer.AnyHeld;

    /// <summary>
    /// What the player sees has changed. A key that is down was meant for what was there before, and so was the second half of a double click:
    /// nobody hears of the key's release, nor of that click.
    /// </summary>
    public static void Spend(bool clickToo = true)
    {
        foreach (var keys in (HashSet<Key>[])[held, down, up]) spent.UnionWith(keys);
        if (clickToo) Pointer.SpendClick();
    }

    /// <summary>The same for one key only.</summary>
    public static void Spend(Key key) => spent.Add(key);

    /// <summary>Typed text and editing keys of this frame, in order, for the selected field.</summary>
    public static event Action<string>? Typed;
    public static event Action<Key>? Edited;

    // What hosts report
    public static void Press(Key key) => waiting.Enqueue(() =>
    {
        held.Add(key);
        down.Add(key);
        spent.Remove(key);
        Edited?.Invoke(key);
        if (ArrowOf(key) is { } direction && selected.Alive()?.Get<Selectable>() is { Running: true } control) control.OnMove(direction);
    });

    /// <summary>A key that stays held edits again.</summary>
    public static void Repeat(Key key) => waiting.Enqueue(() => Edited?.Invoke(key));

    public static void Release(Key key) => waiting.Enqueue(() =>
    {
        held.Remove(key);
        up.Add(key);
    });

    public static void Type(string text) => waiting.Enqueue(() => Typed?.Invoke(text));

    static Vector2? ArrowOf(Key key) => key switch
    {
        Key.Left => -Vector2.UnitX,
        Key.Right => Vector2.UnitX,
        Key.Up => Vector2.UnitY,
        Key.Down => -Vector2.UnitY,
        _ => null,
    };

    internal static void Dispatch()
    {
        while (waiting.TryDequeue(out var action)) Main.Guard(null, action);
    }

    internal static void EndFrame()
    {
        down.Clear();
        up.Clear();
        spent.IntersectWith(held);
    }

    public static void Forget()
    {
        held.Clear();
        EndFrame();
        waiting.Clear();
        selected = null;
        Touches = [];
        KeyboardHeight = 0;
        Typed = null;
        Edited = null;
    }
}
