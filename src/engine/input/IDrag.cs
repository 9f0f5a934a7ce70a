namespace KestroGames.Engine;

/// <summary>Begins beyond <see cref="Pointer.DragThreshold"/>.</summary>
public interface IDrag
{
    void OnBeginDrag(PointerEvent e);
    void OnDrag(PointerEvent e);
    void OnEndDrag(PointerEvent e);
}
