namespace KestroGames.Engine;

/// <summary>What the pointer is doing. Positions are pixels, origin bottom left.</summary>
public sealed class PointerEvent
{
    public const int Left = -1, Right = -2;

    /// <summary><see cref="Left"/>, <see cref="Right"/>, or a finger from 0 up.</summary>
    public int PointerId { get; set; } = Left;
    public Vector2 Position { get; set; }
    public Vector2 PressPosition { get; set; }
    /// <summary>Movement since the last event.</summary>
    public Vector2 Delta { get; set; }
    /// <summary>What lies under the pointer.</summary>
    public SceneObject? Over { get; set; }
    public SceneObject? Pressed { get; set; }
    /// <summary>The object being dragged, if any.</summary>
    public SceneObject? Dragged { get; set; }
    public bool Dragging { get; set; }
    /// <summary>One notch is 1.</summary>
    public Vector2 Wheel { get; set; }
    /// <summary>A handler may take the click away.</summary>
    public bool ClickAllowed { get; set; } = true;
}
