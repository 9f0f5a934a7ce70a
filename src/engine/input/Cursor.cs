namespace KestroGames.Engine;

public static class Cursor
{
    public static bool Visible { get; set; } = true;
    /// <summary>None: the system's own cursor.</summary>
    public static Sprite? Sprite { get; private set; }
    public static void Set(Sprite? sprite, Vector2 hotSpot) => Sprite = sprite;
}
