namespace KestroGames.Engine;

/// <summary>Clips its children to its rectangle, turned or not, or to its sprite's shape. Pointer hits obey it.</summary>
public class Mask : Component
{
    /// <summary>The shape; none means the rectangle.</summary>
    public Sprite? Shape { get; set; }

    /// <summary>Cuts a hole instead.</summary>
    public bool Inverted { get; set; }

    internal void Clip(SKCanvas canvas, Vector2 size) =>
        canvas.ClipRect(new SKRect(0, 0, size.X, size.Y), Inverted ? SKClipOperation.Difference : SKClipOperation.Intersect, antialias: true);

    /// <summary>Whether the pointer reaches the children there.</summary>
    public virtual bool Lets(Vector2 screenPoint) => Rect.ContainsScreenPoint(screenPoint) != Inverted;
}
