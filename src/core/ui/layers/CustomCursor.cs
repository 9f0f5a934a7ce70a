/*
 * Turns a cursor name into a picture and a hot spot and hands both to Cursor.Set.
 * CursorManager.SetCustomCursor installs ChangeCursor as the receiver of the names.
 */
namespace KestroGames.Core.UI;

/// <summary>A set of cursor pictures.</summary>
public sealed class CustomCursor
{
    static readonly Vector2 middle = new(16);

    public Sprite? DefaultCursor { get; set; }
    public Sprite? PointerCursor { get; set; }
    public Sprite? NotAllowed { get; set; }
    public Sprite? GrabCursor { get; set; }
    public Sprite? GrabbingCursor { get; set; }
    public Sprite? TextEditCursor { get; set; }

    public void ChangeCursor(string name)
    {
        // Names without an arm of their own, "default" included, reach the last one. A picture
        // that was not set goes on as null, just as for "none".
        var (picture, hotSpot) = name switch
        {
            CursorManager.CursorHand => (PointerCursor, Vector2.Zero),
            CursorManager.CursorNotAllowed => (NotAllowed, middle),
            CursorManager.CursorGrab => (GrabCursor, middle),
            CursorManager.CursorGrabbing => (GrabbingCursor, middle),
            CursorManager.CursorText => (TextEditCursor, middle),
            CursorManager.CursorNone => (null, Vector2.Zero),
            _ => (DefaultCursor, Vector2.Zero),
        };
        Cursor.Set(picture, hotSpot);
    }
}
