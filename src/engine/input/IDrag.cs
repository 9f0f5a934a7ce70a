namespace KestroGames.Engine;

/// <summary>Begins beyond <see cref="Pointer.DragThreshold"/>.</summary>
public interface IDrag
{
    /// <summary>Pressed, and perhaps soon dragged.</summary>
    void OnPotentialDrag(PointerEvent e) { }

    void OnBeginDrag(PointerEvent e);
    void OnDrag(PointerEvent e);
    void OnEndDrag(PointerEvent e);
}
