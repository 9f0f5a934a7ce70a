namespace KestroGames.Varnquist.View.Components;

/// <summary>Says what a drop on a <see cref="Slot"/> does. It lies on the slot's own object.</summary>
public abstract class SlotDropHandler : Component
{
    /// <summary>A drag that began on this handler's slot has ended, wherever that was.</summary>
    public virtual void HandleEndDrag(DraggedItem draggedItem, PointerEvent release) { }

    /// <summary>Whether this handler takes the item.</summary>
    public abstract bool ValidateDrop(DraggedItem draggedItem, Slot slot);

    /// <summary>Performs the drop. The result may be completed later, but must be, however a request ends.</summary>
    public abstract SlotDropResult HandleDrop(DraggedItem draggedItem, Slot slot);
}
