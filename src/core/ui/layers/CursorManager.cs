/*
 * Passes cursor names on to the delegate in ChangeCursorAction. The ordinary setters go through
 * Request, which drops them while isDragging is set; SetNone, the drag methods' own calls to
 * ChangeCursor and calls from outside to it are not held back. The state is static, so it outlasts
 * a single screen until Forget clears it.
 */
namespace KestroGames.Core.UI;

/// <summary>Named cursors. While something is dragged, only its own cursor and none are let through.</summary>
public static class CursorManager
{
    public const string CursorDefault = "default";
    public const string CursorHand = "pointer";
    public const string CursorNotAllowed = "not-allowed";
    public const string CursorText = "text";
    public const string CursorGrab = "grab";
    public const string CursorGrabbing = "grabbing";
    public const string CursorNone = "none";

    static bool isDragging;

    /// <summary>Shows a cursor by name; none until a set is installed, and the system's cursor stays.</summary>
    public static Action<string>? ChangeCursorAction { get; set; }

    public static void SetDefault() => Request(CursorDefault);
    public static void SetHand() => Request(CursorHand);
    public static void SetNotAllowed() => Request(CursorNotAllowed);
    public static void SetText() => Request(CursorText);
    public static void SetGrab() => Request(CursorGrab);
    public static void SetNone() => ChangeCursor(CursorNone);

    public static void StartDragAndDrop()
    {
        isDragging = true;
        ChangeCursor(CursorGrabbing);
    }

    public static void EndDragAndDrop()
    {
        // The flag has to fall first: SetDefault goes through Request, which would otherwise drop
        // it and leave the grabbing cursor.
        isDragging = false;
        SetDefault();
    }

    public static void ChangeCursor(string name) => ChangeCursorAction?.Invoke(name);

    public static void SetCustomCursor(CustomCursor cursor)
    {
        // Replaces the former receiver, so one set is in use at a time.
        ChangeCursorAction = cursor.ChangeCursor;
        SetDefault();
    }

    static void Request(string name)
    {
        if (!isDragging) ChangeCursor(name);
    }

    public static void Forget()
    {
        isDragging = false;
        ChangeCursorAction = null;
    }
}
