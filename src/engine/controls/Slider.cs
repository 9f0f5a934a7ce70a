/*
 * Turns presses, drags and arrow keys into a number between two limits and shows it through
 * anchors or a fill amount. Pointer input runs through Follow, which makes a share of the track,
 * and like the keys ends in Set, which limits, redraws and then notifies. Changes of a limit take
 * their own way through Limit. Before OnWake the raw number is stored, and only reading it applies
 * the limits.
 */
namespace KestroGames.Engine;

/// <summary>Chooses a number along a track. The parent of the handle, or of the fill, is the track.</summary>
public class Slider : Selectable, IDrag, IHitArea
{
    [Bound] protected RectTransform? fillRect;
    [Bound] protected RectTransform? handleRect;

    double min, max = 1, value;
    bool wholeNumbers, woken;
    /// <summary>
    /// Distance from the handle's centre to the pressed point; Follow subtracts it, so a handle
    /// taken at its rim does not jump.
    /// </summary>
    float grip;

    public RectTransform? Fill { get => fillRect; set => fillRect = value; }
    public RectTransform? Handle { get => handleRect; set => handleRect = value; }

    public double Min { get => min; set => Limit(value, max); }
    public double Max { get => max; set => Limit(min, value); }

    /// <summary>Always within the limits.</summary>
    public double Value { get => Allowed(value); set => Set(value, true); }

    /// <summary>0 to 1; equal limits show a full track.</summary>
    public double NormalizedValue
    {
        get => max <= min ? 1 : (Value - min) / (max - min);
        set => Value = min + (max - min) * value;
    }

    /// <summary>
    /// Switching only redraws: a stored 2.6 reads as 3 while this is on and as 2.6 again after,
    /// unless it was set meanwhile.
    /// </summary>
    public bool WholeNumbers
    {
        get => wholeNumbers;
        set
        {
            wholeNumbers = value;
            ShowValue();
        }
    }

    public UIEvent<double> Changed { get; set; } = new();

    /// <summary>Also between its pictures; one that cannot be moved lets the pointer through there.</summary>
    public bool Hits(Vector2 screenPoint) => IsInteractable && Rect.ContainsScreenPoint(screenPoint);

    public virtual void Set(double input, bool notify)
    {
        double before = Value;
        // Until it wakes, limits and value may come in any order.
        value = woken ? Allowed(input) : input;
        ShowValue();
        // Compares what can be read, not what was asked for, so pushing on against a limit tells
        // listeners nothing.
        if (notify && Value != before) Changed.Invoke(Value);
    }

    public override void OnPointerDown(PointerEvent e)
    {
        base.OnPointerDown(e);
        if (!Takes(e)) return;
        grip = 0;
        if (handleRect != null && handleRect.ContainsScreenPoint(e.Position) && handleRect.ToLocal(e.Position, out var held))
            grip = held.X - handleRect.Rect.Center.X;
        else
            Follow(e);
    }

    public virtual void OnBeginDrag(PointerEvent e) { }

    public virtual void OnDrag(PointerEvent e)
    {
        if (Takes(e)) Follow(e);
    }

    public virtual void OnEndDrag(PointerEvent e) { }

    public override void OnMove(Vector2 direction)
    {
        // Limits of 0 and 50 give steps of 5; up and down go on to the neighbouring control.
        if (direction.X == 0 || !IsInteractable) base.OnMove(direction);
        else Value += direction.X * (wholeNumbers ? 1 : (max - min) / 10);
    }

    protected internal override void OnWake()
    {
        woken = true;
        value = Allowed(value);
        ShowValue();
    }

    void Follow(PointerEvent e)
    {
        var track = handleRect?.Parent ?? fillRect?.Parent ?? Rect;
        if (track.Size.X <= 0 || !track.ToLocal(e.Position, out var point)) return;
        // With a track from -100, 200 wide, a grip of 5 and the pointer at 55, the share is (55 -
        // 5 + 100) / 200 = 0.75.
        NormalizedValue = Math.Clamp((point.X - grip - track.Rect.X) / track.Size.X, 0, 1);
    }

    void Limit(double newMin, double newMax)
    {
        if (min == newMin && max == newMax) return;
        double before = Value;
        min = newMin;
        max = newMax;
        // Limiting earlier would lose numbers: a value of 50 set before Max becomes 100 would be
        // cut to the initial 1.
        if (woken) value = Allowed(value);
        ShowValue();
        if (woken && Value != before) Changed.Invoke(Value);
    }

    double Allowed(double wish)
    {
        // Math.Clamp throws when min exceeds max, so such limits yield min instead.
        wish = max <= min ? min : Math.Clamp(wish, min, max);
        return wholeNumbers ? Math.Round(wish) : wish;
    }

    void ShowValue()
    {
        float share = (float)NormalizedValue;
        if (fillRect?.Object.Get<Image>() is { Type: ImageType.Filled } image) image.FillAmount = share;
        else if (fillRect != null)
        {
            fillRect.AnchorMin = new(0, fillRect.AnchorMin.Y);
            fillRect.AnchorMax = new(share, fillRect.AnchorMax.Y);
        }
        if (handleRect == null) return;
        // Equal anchors keep the handle's width and only shift it.
        handleRect.AnchorMin = new(share, handleRect.AnchorMin.Y);
        handleRect.AnchorMax = new(share, handleRect.AnchorMax.Y);
    }
}
