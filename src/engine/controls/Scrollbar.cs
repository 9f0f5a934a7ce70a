namespace KestroGames.Engine;

public class Scrollbar : Selectable, IDrag
{
    [Bound] protected RectTransform? handleRect;

    public bool Vertical { get; set; } = true;
    public float Value { get; set; }
    /// <summary>Below 1 exactly when the content overflows.</summary>
    public float Size { get; set; } = 1;
    public UIEvent<float> Changed { get; set; } = new();

    public virtual void OnBeginDrag(PointerEvent e) { }
    public virtual void OnDrag(PointerEvent e) { }
    public virtual void OnEndDrag(PointerEvent e) { }
}
