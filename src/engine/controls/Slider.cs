namespace KestroGames.Engine;

public class Slider : Selectable, IDrag
{
    [Bound] protected RectTransform? fillRect;
    [Bound] protected RectTransform? handleRect;

    public double Min { get; set; }
    public double Max { get; set; } = 1;
    public double Value { get; set; }
    public double NormalizedValue => Max <= Min ? 1 : (Value - Min) / (Max - Min);
    public bool WholeNumbers { get; set; }
    public UIEvent<double> Changed { get; set; } = new();

    public virtual void Set(double value, bool notify) => Value = value;

    public virtual void OnBeginDrag(PointerEvent e) { }
    public virtual void OnDrag(PointerEvent e) { }
    public virtual void OnEndDrag(PointerEvent e) { }
}
