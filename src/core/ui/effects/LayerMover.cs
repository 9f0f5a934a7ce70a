namespace KestroGames.Core.UI;

/// <summary>A falling texture that can also drift through to one side, inside a frame that fits the layout.</summary>
public class LayerMover : SnowLayerMover
{
    [Bound] RectTransform? parentRect;

    public float Alpha { get; set; } = 0.5f;
    public bool XPositiveDirection { get; set; }

    protected override void OnWake()
    {
        base.OnWake();
        if (parentRect == null) return;
        var inset = ScreenManager.IsLandscape ? new Vector2(450, 250) : new(350, 0);
        parentRect.OffsetMin = inset;
        parentRect.OffsetMax = -inset;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (image != null) image.SetAlpha(Alpha);
    }

    protected override float Sway(double time) => XPositiveDirection ? (float)Math.Tan(time) : base.Sway(time);
}
