namespace KestroGames.Engine;

/// <summary>Place, size and order of an object in the tree. Y points up; child order is drawing order, last on top.</summary>
public sealed class RectTransform : ILiving
{
    readonly List<RectTransform> children = [];
    Vector2 anchorMin = new(0.5f), anchorMax = new(0.5f), pivot = new(0.5f);
    Vector2 anchoredPosition, sizeDelta = new(100), size;
    float depth;
    Vector3 scale = Vector3.One, angles;
    Matrix3x2 toPixels;
    bool stale = true;

    internal RectTransform(SceneObject o) => Object = o;

    public SceneObject Object { get; }
    public bool Destroyed => Object.Destroyed;
    public RectTransform? Parent { get; private set; }
    public IReadOnlyList<RectTransform> Children => children;

    // ---- place relative to the parent

    public Vector2 AnchorMin
    {
        get => anchorMin;
        set
        {
            if (anchorMin == value) return;
            anchorMin = value;
            Touch();
        }
    }
    public Vector2 AnchorMax
    {
        get => anchorMax;
        set
        {
            if (anchorMax == value) return;
            anchorMax = value;
            Touch();
        }
    }
    public Vector2 Pivot
    {
        get => pivot;
        set
        {
            if (pivot == value) return;
            pivot = value;
            Touch();
        }
    }

    public Vector2 AnchoredPosition
    {
        get => anchoredPosition;
        set
        {
            if (anchoredPosition == value) return;
            anchoredPosition = value;
            Touch();
        }
    }

    public Vector2 SizeDelta
    {
        get => sizeDelta;
        set
        {
            if (!Layout.Passing) WantedSize = Vector2.Max(WantedSize, Vector2.Zero);
            if (sizeDelta == value) return;
            sizeDelta = value;
            Touch();
            MarkLayout();
            MarkStretched();
        }
    }

    /// <summary>Distance of the lower left corner from the lower left anchor.</summary>
    public Vector2 OffsetMin
    {
        get => anchoredPosition - sizeDelta * pivot;
        set
        {
            var change = value - OffsetMin;
            SizeDelta -= change;
            AnchoredPosition += change * (Vector2.One - pivot);
        }
    }

    /// <summary>Distance of the upper right corner from the upper right anchor.</summary>
    public Vector2 OffsetMax
    {
        get => anchoredPosition + sizeDelta * (Vector2.One - pivot);
        set
        {
            var change = value - OffsetMax;
            SizeDelta += change;
            AnchoredPosition += change * pivot;
        }
    }

    public Vector3 LocalScale
    {
        get => scale;
        set
        {
            if (scale == value) return;
            scale = value;
            Touch();
        }
    }

    /// <summary>Degrees. A turn about x or y squeezes the picture.</summary>
    public Vector3 LocalAngles
    {
        get => angles;
        set
        {
            if (angles == value) return;
            angles = value;
            Touch();
        }
    }

    /// <summary>Position of the pivot, measured from the parent's pivot.</summary>
    public Vector3 LocalPosition
    {
        get => new(AnchorPoint + anchoredPosition, depth);
        set
        {
            depth = value.Z;
            AnchoredPosition = new Vector2(value.X, value.Y) - AnchorPoint;
        }
    }

    /// <summary>World units on canvases seen by the camera, pixels on overlays.</summary>
    public Vector3 Position
    {
        get => new(Canvas.ToWorld(this, Vector2.Zero), depth);
        set
        {
            depth = value.Z;
            var pixels = Canvas.FromWorld(this, new(value.X, value.Y));
            if (Parent != null && Matrix3x2.Invert(Parent.ToPixels, out var inverse))
                AnchoredPosition = Vector2.Transform(pixels, inverse) - AnchorPoint;
        }
    }

    public Vector2 Size
    {
        get
        {
            Refresh();
            return size;
        }
    }

    /// <summary>The rectangle as seen from the own pivot.</summary>
    public Area Rect
    {
        get
        {
            var s = Size;
            return new(-pivot.X * s.X, -pivot.Y * s.Y, s.X, s.Y);
        }
    }

    /// <summary>From the own pivot to pixels of the window, origin bottom left.</summary>
    public Matrix3x2 ToPixels
    {
        get
        {
            Refresh();
            return toPixels;
        }
    }

    /// <summary>Sets width (axis 0) or height (axis 1) and keeps the anchors.</summary>
    public void SetSize(int axis, float value)
    {
        float change = value - (axis == 0 ? Size.X : Size.Y);
        if (change != 0) SizeDelta += axis == 0 ? new Vector2(change, 0) : new Vector2(0, change);
    }

    public void SetSize(Vector2 value) => SizeDelta += value - Size;

    /// <summary>Changes the pivot and leaves the rectangle where it is.</summary>
    public void MovePivot(Vector2 value)
    {
        var moved = Size * (value - pivot) * new Vector2(scale.X, scale.Y);
        Pivot = value;
        AnchoredPosition += Vector2.Transform(moved, Matrix3x2.CreateRotation(angles.Z * MathF.PI / 180));
    }

    /// <summary>Point of the screen, in pixels, as seen from the own pivot. False when a side is squeezed to nothing.</summary>
    public bool ToLocal(Vector2 screenPoint, out Vector2 point)
    {
        point = default;
        if (!Matrix3x2.Invert(ToPixels, out var inverse)) return false;
        point = Vector2.Transform(screenPoint, inverse);
        return true;
    }

    public Vector2 ToScreen(Vector2 localPoint) => Vector2.Transform(localPoint, ToPixels);

    public bool ContainsScreenPoint(Vector2 screenPoint) => ToLocal(screenPoint, out var local) && Rect.Contains(local);

    // ---- the tree

    public int SiblingIndex
    {
        get => Parent?.children.IndexOf(this) ?? 0;
        set
        {
            if (Parent == null) return;
            Parent.children.Remove(this);
            Parent.children.Insert(Math.Clamp(value, 0, Parent.children.Count), this);
            Parent.MarkLayout();
            Main.MarkDirty();
        }
    }

    public void SetAsFirst() => SiblingIndex = 0;
    public void SetAsLast() => SiblingIndex = int.MaxValue;

    public void SetParent(RectTransform? parent, bool keepWorldPosition = true)
    {
        if (parent == Parent) return;
        for (var above = parent; above != null; above = above.Parent)
            if (above == this) throw new InvalidOperationException($"{Object.Name} cannot stand below itself");
        var world = keepWorldPosition && Parent != null && parent != null ? Position : (Vector3?)null;
        Parent?.children.Remove(this);
        Parent?.MarkLayout();
        Parent = parent;
        parent?.children.Add(this);
        stale = false;
        Touch();
        if (world is { } position) Position = position;
        Object.RefreshActivity();
        parent?.MarkLayout();
    }

    internal void CopyFrom(RectTransform other)
    {
        anchorMin = other.anchorMin;
        anchorMax = other.anchorMax;
        pivot = other.pivot;
        anchoredPosition = other.anchoredPosition;
        sizeDelta = other.sizeDelta;
        depth = other.depth;
        scale = other.scale;
        angles = other.angles;
        WantedSize = other.WantedSize;
        Grow = other.Grow;
        Free = other.Free;
        Touch();
    }

    // ---- what a layout reads

    /// <summary>A wanted length that means: as measured, also where no layout places the element. Writing a size ends it.</summary>
    public const float Measured = -1;

    /// <summary>The size wanted in a layout; an axis at 0 is measured.</summary>
    public Vector2 WantedSize { get; set; }

    /// <summary>Share of the room that the others leave.</summary>
    public float Grow { get; set; }

    /// <summary>Not placed by the layout around it.</summary>
    public bool Free { get; set; }

    internal bool NeedsLayout { get; set; } = true;

    /// <summary>Asks every layout from here upwards to arrange again before the next drawing.</summary>
    public void MarkLayout()
    {
        for (var rect = this; rect is { NeedsLayout: false }; rect = rect.Parent) rect.NeedsLayout = true;
        Main.MarkDirty();
    }

    Vector2 AnchorPoint => Parent == null ? Vector2.Zero : Parent.Size * (anchorMin + (anchorMax - anchorMin) * pivot - Parent.pivot);

    void Touch()
    {
        Main.MarkDirty();
        MarkStale();
    }

    /// <summary>What is stretched over this rectangle changes its size with it, and must be arranged again too.</summary>
    void MarkStretched()
    {
        foreach (var child in children)
        {
            if (child.anchorMin == child.anchorMax) continue;
            child.NeedsLayout = true;
            child.MarkStretched();
        }
    }

    void MarkStale()
    {
        if (stale) return;
        stale = true;
        foreach (var child in children) child.MarkStale();
    }

    void Refresh()
    {
        if (!stale) return;
        if (Parent == null)
        {
            size = sizeDelta;
            toPixels = Matrix3x2.CreateTranslation(size * pivot);
        }
        else
        {
            size = Parent.Size * (anchorMax - anchorMin) + sizeDelta;
            toPixels = Turned() * Matrix3x2.CreateTranslation(AnchorPoint + anchoredPosition) * Parent.ToPixels;
        }
        stale = false;
    }

    Matrix3x2 Turned()
    {
        var flat = Matrix3x2.CreateScale(scale.X * Squeeze(angles.Y), scale.Y * Squeeze(angles.X));
        return angles.Z == 0 ? flat : flat * Matrix3x2.CreateRotation(angles.Z * MathF.PI / 180);
    }

    static float Squeeze(float degrees) => degrees == 0 ? 1 : MathF.Cos(degrees * MathF.PI / 180);
}
