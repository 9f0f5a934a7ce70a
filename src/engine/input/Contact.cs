/*
 * Follows one pointer from Press through any number of Move calls to Release, and works out
 * whether that was a click, a drag, both or neither. Handlers get the same PointerEvent, updated
 * in place, so the order of assignments and sends decides what they see. EndDrag can also come
 * from outside, when another finger is pressed.
 */
namespace KestroGames.Engine;

/// <summary>A mouse button or finger between press and release.</summary>
sealed class Contact(int id)
{
    SceneObject? clicker;
    /// <summary>
    /// Set once a drag has ended, so that later moves of this contact begin no second one.
    /// </summary>
    bool spent;

    public PointerEvent Event { get; } = new() { PointerId = id };
    public bool Dragging => Event.Dragging;

    public void Press(Vector2 at)
    {
        Event.Position = Event.PressPosition = at;
        Event.Over = Hit.First(at);
        clicker = Receivers.Above<IClick>(Event.Over);
        Event.Pressed = Receivers.Above<IPress>(Event.Over) ?? clicker;
        if (Receivers.Above<ISelect>(Event.Over) != Input.Selected) Input.Selected = null;
        Receivers.Send<IPress>(Event.Pressed, h => h.OnPointerDown(Event));
        Receivers.Send<IDrag>(Receivers.Above<IDrag>(Event.Over), h => h.OnPotentialDrag(Event));
    }

    /// <param name="mayDrag">Two fingers never drag; they zoom, and what they began on is not clicked.</param>
    public void Move(Vector2 at, bool mayDrag)
    {
        Event.Delta = at - Event.Position;
        Event.Position = at;
        Event.Over = Hit.First(at);
        // Measured from the press, not from the last move: with a threshold of 5, two moves of 3
        // the same way reach 6 and begin a drag.
        if (!Dragging && !spent && (at - Event.PressPosition).Length() > Pointer.DragThreshold)
        {
            if (mayDrag) BeginDrag();
            else clicker = null;
        }
        if (Dragging) Receivers.Send<IDrag>(Event.Dragged, h => h.OnDrag(Event));
    }

    public void Release(Vector2 at)
    {
        Event.Position = at;
        Event.Over = Hit.First(at);
        Receivers.Send<IPress>(Event.Pressed, h => h.OnPointerUp(Event));
        // Comes after OnPointerUp, whose handler can still clear ClickAllowed. The clicker
        // survives a drag of the pressed object itself, which may thus end in a click too.
        if (clicker != null && Event.ClickAllowed && clicker == Receivers.Above<IClick>(Event.Over))
            Receivers.Send<IClick>(clicker, h => h.OnPointerClick(Event));
        if (!Dragging) return;
        // Sent before EndDrag, which clears Dragged, so OnDrop can still read what was dragged.
        Receivers.Send<IDrop>(Receivers.Above<IDrop>(Event.Over), h => h.OnDrop(Event));
        EndDrag();
    }

    public void EndDrag()
    {
        if (!Dragging) return;
        spent = true;
        Event.Dragging = false;
        Receivers.Send<IDrag>(Event.Dragged, h => h.OnEndDrag(Event));
        Event.Dragged = null;
        clicker = null;
    }

    void BeginDrag()
    {
        var origin = Event.Pressed ?? Hit.First(Event.PressPosition);
        if (Receivers.Above<IDrag>(origin) is not { } dragged) return;
        Event.Dragging = true;
        Event.Dragged = dragged;
        // Somebody else moves: the pressed control is let go and loses its click.
        if (dragged != Event.Pressed)
        {
            clicker = null;
            Receivers.Send<IPress>(Event.Pressed, h => h.OnPointerUp(Event));
            Event.Pressed = null;
        }
        Receivers.Send<IDrag>(dragged, h => h.OnBeginDrag(Event));
    }
}
