namespace KestroGames.Engine;

/// <summary>Turns what the host reports into events, each press and release by itself and in order.</summary>
public static class Pointer
{
    /// <summary>Pixels between press and drag.</summary>
    public static float DragThreshold { get; set; } = 5;

    public static Vector2 Position { get; private set; }

    /// <summary>Everything under a point, topmost first.</summary>
    public static IReadOnlyList<SceneObject> HitsAt(Vector2 screenPoint) => [];

    // What hosts report
    public static void Move(Vector2 position, int pointerId = PointerEvent.Left) => Position = position;
    public static void Press(Vector2 position, int pointerId = PointerEvent.Left) { }
    public static void Release(Vector2 position, int pointerId = PointerEvent.Left) { }
    public static void Turn(Vector2 wheel) { }

    internal static void Dispatch() { }

    public static void Forget() => Position = default;
}
