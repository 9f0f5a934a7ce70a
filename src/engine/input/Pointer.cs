namespace KestroGames.Engine;

/// <summary>Turns what the host reports into events, each press and release by itself and in order.</summary>
public static class Pointer
{
    enum Kind { Move, Press, Release, Wheel }

    const int FramesBetweenLooks = 5;

    /// <summary>Two presses count as a double click within this time, and within so many drag thresholds.</summary>
    const double DoubleClickSeconds = 0.4;
    const float DoubleClickReach = 4;

    readonly record struct Report(Kind Kind, Vector2 Value, int Id);

    static readonly List<Report> waiting = [];
    static readonly Dictionary<int, Contact> contacts = [];
    static readonly PointerEvent resting = new();
    static List<SceneObject> hovered = [];
    static bool present;
    static int pressedInFrame = -1, releasedInFrame = -1, judgedTurn = -1;
    static (int Id, Vector2 Place, double Time) lastPress = (0, default, double.NegativeInfinity);
    static bool isClickSpent;

    /// <summary>Pixels between press and drag.</summary>
    public static float DragThreshold { get; set; } = 5;

    public static Vector2 Position { get; private set; }

    /// <summary>A button or finger went down in this frame.</summary>
    public static bool WentDown => pressedInFrame == Time.Frame;

    /// <summary>The left button or a finger was let go in this frame.</summary>
    public static bool WentUp => releasedInFrame == Time.Frame;

    /// <summary>It has not moved since it clicked, or since a screen came up. What appears under it has not been pointed at.</summary>
    public static bool Rests { get; private set; }

    /// <summary>The last press followed another at once, in the same place.</summary>
    public static bool Repeats { get; private set; }

    /// <summary>A mouse button or finger is down.</summary>
    public static bool AnyHeld => contacts.Count > 0;

    /// <summary>Whether that button or finger is down.</summary>
    public static bool Held(int pointerId = PointerEvent.Left) => contacts.ContainsKey(pointerId);

    /// <summary>A press that follows the last one at once, in the same place, is lost.</summary>
    public static void SpendClick() => isClickSpent = true;

    /// <summary>Until it moves, it points at nothing new.</summary>
    public static void Rest() => Rests = true;

    /// <summary>Everything under a point, topmost first.</summary>
    public static IReadOnlyList<SceneObject> HitsAt(Vector2 screenPoint) => Hit.All(screenPoint);

    /// <summary>Hands an event on: to the nearest object, here or above, that handles its kind.</summary>
    public static void Send<T>(SceneObject? target, Action<T> call) where T : class => Receivers.Send(Receivers.Above<T>(target), call);

    // What hosts report
    public static void Move(Vector2 position, int pointerId = PointerEvent.Left)
    {
        // Of several moves in a row only the last one counts.
        if (waiting.Count > 0 && waiting[^1] is { Kind: Kind.Move } last && last.Id == pointerId) waiting.RemoveAt(waiting.Count - 1);
        waiting.Add(new(Kind.Move, position, pointerId));
    }

    public static void Press(Vector2 position, int pointerId = PointerEvent.Left) => waiting.Add(new(Kind.Press, position, pointerId));
    public static void Release(Vector2 position, int pointerId = PointerEvent.Left) => waiting.Add(new(Kind.Release, position, pointerId));
    public static void Turn(Vector2 wheel) => waiting.Add(new(Kind.Wheel, wheel, PointerEvent.Left));

    internal static void Dispatch()
    {
        var fingers = contacts.Values.Where(c => c.Event.PointerId >= 0).ToDictionary(c => c.Event.PointerId, c => c.Event.Position);
        var reports = waiting.ToArray();
        waiting.Clear();
        foreach (var report in reports) Handle(report);
        if (reports.Length > 0 || Main.Dirty || judgedTurn != Renderer.Turn || Time.Frame % FramesBetweenLooks == 0) Hover();
        Input.Touches = [.. contacts.Values.Where(c => c.Event.PointerId >= 0).Select(c =>
            new Touch(c.Event.PointerId, c.Event.Position, c.Event.Position - fingers.GetValueOrDefault(c.Event.PointerId, c.Event.PressPosition)))];
    }

    static void Handle(Report report)
    {
        if (report.Kind == Kind.Wheel)
        {
            resting.Wheel = report.Value;
            Receivers.Send<IWheel>(Receivers.Above<IWheel>(Hit.First(Position)), h => h.OnScroll(resting));
            resting.Wheel = default;
            return;
        }
        present = true;
        Rests &= Position == report.Value;
        Position = report.Value;
        switch (report.Kind)
        {
            case Kind.Move:
                foreach (var contact in contacts.Values.ToArray())
                    if (contact.Event.PointerId == report.Id || (contact.Event.PointerId < 0 && report.Id < 0))
                        contact.Move(report.Value, mayDrag: contacts.Keys.Count(id => id >= 0) < 2);
                break;
            case Kind.Press:
                if (contacts.ContainsKey(report.Id) || IsSpent(report)) break;
                pressedInFrame = Time.Frame;
                Rests = false;
                Hover();
                if (report.Id >= 0)
                    foreach (var other in contacts.Values.ToArray()) other.EndDrag();
                (contacts[report.Id] = new Contact(report.Id)).Press(report.Value);
                break;
            case Kind.Release:
                if (!contacts.Remove(report.Id, out var released)) break;
                if (report.Id != PointerEvent.Right) releasedInFrame = Time.Frame;
                Rests = true;
                if (released.Event.Position != report.Value) released.Move(report.Value, mayDrag: true);
                released.Release(report.Value);
                // A lifted finger points at nothing.
                if (report.Id >= 0) present = contacts.Count > 0;
                break;
        }
    }

    static bool IsSpent(Report press)
    {
        Repeats = press.Id == lastPress.Id && Time.Real - lastPress.Time < DoubleClickSeconds
            && Vector2.Distance(press.Value, lastPress.Place) <= DragThreshold * DoubleClickReach;
        bool isSpent = Repeats && isClickSpent;
        lastPress = (press.Id, press.Value, Time.Real);
        isClickSpent = false;
        return isSpent;
    }

    /// <summary>Judged after each frame that looks different, since screens open and scroll under a resting pointer; now and then also without one.</summary>
    static void Hover()
    {
        judgedTurn = Renderer.Turn;
        var e = contacts.Values.FirstOrDefault(c => c.Dragging)?.Event ?? resting;
        e.Position = Position;
        e.Over = present ? Hit.First(Position) : null;
        var now = new List<SceneObject>();
        for (var o = e.Over; o != null; o = o.Rect.Parent?.Object) now.Add(o);
        var before = hovered;
        hovered = now;
        foreach (var o in before)
            if (!now.Contains(o)) Receivers.Send<IHover>(o, h => h.OnPointerExit(e));
        foreach (var o in now)
            if (!before.Contains(o)) Receivers.Send<IHover>(o, h => h.OnPointerEnter(e));
    }

    public static void Forget()
    {
        waiting.Clear();
        contacts.Clear();
        hovered = [];
        present = false;
        pressedInFrame = releasedInFrame = judgedTurn = -1;
        lastPress = (0, default, double.NegativeInfinity);
        isClickSpent = false;
        Position = default;
        Rests = Repeats = false;
        DragThreshold = 5;
    }
}
