namespace KestroGames.Engine;

/// <summary>The mouse's cursor over the window.</summary>
public static class Cursor
{
    public static bool Visible { get; set; } = true;

    /// <summary>None: the system's own cursor.</summary>
    public static Sprite? Sprite { get; private set; }

    /// <summary>The pixel of <see cref="Paint"/>'s picture that points.</summary>
    public static SKPointI HotSpot { get; private set; }

    /// <param name="sprite">Shown a pixel for each of its units.</param>
    /// <param name="hotSpot">The place that points, from the sprite's upper left corner, y downwards.</param>
    public static void Set(Sprite? sprite, Vector2 hotSpot)
    {
        Sprite = sprite;
        if (sprite == null) return;
        var inside = Vector2.Clamp(hotSpot, Vector2.Zero, sprite.Size - Vector2.One);
        HotSpot = new((int)(inside.X + sprite.Overflow.Left), (int)(inside.Y + sprite.Overflow.Top));
    }

    /// <summary>The picture for the window system, shadow included; null for its own.</summary>
    public static SKImage? Paint() => Sprite?.Picture is { } name ? ContentSource.Current.Pictures(name, 1) : Sprite?.Pixels;

    public static void Forget()
    {
        Visible = true;
        Sprite = null;
        HotSpot = default;
    }
}
