namespace KestroGames.Engine;

/// <summary>Shows and moves a window over something longer. Its parts: the handle, and the handle's parent as track.</summary>
public class Scrollbar : Selectable, IDrag
{
    [Bound] protected RectTransform? handleRect;

    float value, size = 1, grip;

    public bool Vertical { get; set; } = true;

    /// <summary>0 at the beginning (the top, the left side), 1 at the end.</summary>
    public float Value { get => value; set => Set(value, true); }

    /// <summary>Share that is seen. Below 1 exactly when the content overflows.</summary>
    public float Size
    {
        get => size;
        set
        {
            float wanted = Math.Clamp(value, 0, 1);
            if (size == wanted) return;
            size = wanted;
            ShowHandle();
        }
    }

    public RectTransform? Handle { get => handleRect; set => handleRect = value; }
    public UIEvent<float> Changed { get; set; } = new();

    public virtual void Set(float wish, bool notify)
    {
        wish = Math.Clamp(wish, 0, 1);
        if (value == wish) return;
        value = wish;
        ShowHandle();
        if (notify) Changed.Invoke(value);
    }

    /// <summary>A press beside the handle turns a page; one on it takes hold.</summary>
    public override void OnPointerDown(PointerEvent e)
    {
        base.OnPointerDown(e);
        if (!Takes(e) || handleRect == null) return;
        float at = Along(e.Position);
        float start = value * (1 - HandleShare);
        grip = at - start;
        if (grip >= 0 && grip <= HandleShare) return;
        Value += MathF.Sign(grip) * size / MathF.Max(0.01f, 1 - size);
        grip = HandleShare / 2;
    }

    public virtual void OnBeginDrag(PointerEvent e) { }

    public virtual void OnDrag(PointerEvent e)
    {
        if (Takes(e) && size < 1) Value = (Along(e.Position) - grip) / (1 - HandleShare);
    }

    public virtual void OnEndDrag(PointerEvent e) { }

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        ShowHandle();
    }

    /// <summary>Never so small that it cannot be grasped.</summary>
    float HandleShare => Math.Clamp(size, 0.08f, 1);

    /// <summary>0 to 1 along the track.</summary>
    float Along(Vector2 screenPoint)
    {
        var track = handleRect?.Parent ?? Rect;
        if (!track.ToLocal(screenPoint, out var point)) return 0;
        var area = track.Rect;
        return Vertical ? (area.Top - point.Y) / MathF.Max(1, area.Height) : (point.X - area.X) / MathF.Max(1, area.Width);
    }

    void ShowHandle()
    {
        if (handleRect == null) return;
        float start = value * (1 - HandleShare);
        float end = start + HandleShare;
        handleRect.AnchorMin = Vertical ? new(handleRect.AnchorMin.X, 1 - end) : new(start, handleRect.AnchorMin.Y);
        handleRect.AnchorMax = Vertical ? new(handleRect.AnchorMax.X, 1 - start) : new(end, handleRect.AnchorMax.Y);
    }
}
