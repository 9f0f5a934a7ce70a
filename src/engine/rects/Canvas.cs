namespace KestroGames.Engine;

/// <summary>Fits a reference size into the window; what is left over widens the canvas. Its parent fills the window.</summary>
public sealed class Canvas : Component
{
    public const float CameraHeight = 10;

    Vector2 referenceSize = new(2560, 1440);

    public CanvasKind Kind { get; set; }

    public Vector2 ReferenceSize
    {
        get => referenceSize;
        set
        {
            referenceSize = value;
            Fit();
        }
    }

    /// <summary>Canvases with a higher number lie on top of their siblings.</summary>
    public int SortingOrder { get; set; }

    /// <summary>Pixels per canvas unit.</summary>
    public float PixelsPerUnit
    {
        get
        {
            var window = Device.WindowSize;
            return MathF.Max(0.01f, MathF.Min(window.X / referenceSize.X, window.Y / referenceSize.Y));
        }
    }

    /// <summary>Length of a world unit in the units of <see cref="RectTransform.Position"/>: 1 for the camera, pixels on overlays.</summary>
    public float WorldUnit => Kind == CanvasKind.Camera ? 1 : Device.WindowSize.Y / CameraHeight;

    protected internal override void OnWake() => Fit();

    /// <summary>Called by the host when the window changed.</summary>
    internal void Fit()
    {
        if (Object == null) return;
        Rect.AnchorMin = Rect.AnchorMax = Rect.Pivot = new(0.5f);
        Rect.AnchoredPosition = Vector2.Zero;
        float scale = PixelsPerUnit;
        Rect.LocalScale = new(scale, scale, 1);
        Rect.SizeDelta = Device.WindowSize / scale;
    }

    public static Vector2 ScreenToWorld(Vector2 pixels, CanvasKind kind)
    {
        if (kind == CanvasKind.Overlay) return pixels;
        var window = Device.WindowSize;
        return (pixels - window / 2) * (CameraHeight / window.Y);
    }

    public static Vector2 WorldToScreen(Vector2 world, CanvasKind kind)
    {
        if (kind == CanvasKind.Overlay) return world;
        var window = Device.WindowSize;
        return world * (window.Y / CameraHeight) + window / 2;
    }

    /// <summary>The canvas a rectangle lies on, or null.</summary>
    public static Canvas? Of(RectTransform rect) => rect.Object.GetAbove<Canvas>();

    internal static Vector2 ToWorld(RectTransform rect, Vector2 local) =>
        ScreenToWorld(Vector2.Transform(local, rect.ToPixels), KindOf(rect));

    internal static Vector2 FromWorld(RectTransform rect, Vector2 world) => WorldToScreen(world, KindOf(rect));

    /// <summary>In the order in which they are drawn.</summary>
    internal static IReadOnlyList<RectTransform> Sorted(RectTransform parent) =>
        parent != Main.Root.Rect || parent.Children.Count < 2 ? parent.Children
        : [.. parent.Children.OrderBy(c => c.Object.Get<Canvas>()?.SortingOrder ?? 0)];

    static CanvasKind KindOf(RectTransform rect) => Of(rect)?.Kind ?? CanvasKind.Overlay;
}
