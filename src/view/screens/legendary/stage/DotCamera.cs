namespace KestroGames.Varnquist.View.Components;

/// <summary>Looks into a room's picture: leans toward a left or a right target, zooms through, and glides back.</summary>
public sealed class DotCamera : Component
{
    public const float AlphaCenterDefault = 1, AlphaEdgeDefault = 0.7f;

    /// <summary>How near a whole swipe brings its target.</summary>
    public const float LeaningScale = 1.5f;

    const int GlideFrames = 20;

    [Bound] RectTransform whole = null!;

    /// <summary>Black, over the picture. Were the picture itself to fade, one would see through its doors and monsters.</summary>
    [Bound] Image veil = null!;

    Routine? glide;

    public float AlphaCenter { get; set; } = AlphaCenterDefault;
    public float AlphaEdge { get; set; } = 0.4f;

    /// <summary>Where the zoom starts; none is the middle.</summary>
    public Vector2? StartPosition { get; set; }
    public Vector2 TargetLeft { get; set; }
    public Vector2 TargetRight { get; set; }
    public float StartScale { get; set; } = 1;
    public float TargetScale { get; set; } = 1;
    public bool LeftFade { get; set; }
    public bool RightFade { get; set; }

    /// <summary>Whether it comes nearer, or only moves aside.</summary>
    public bool Scale { get; set; }

    /// <summary>Called once, when the next reset has ended.</summary>
    public Action? AfterResetAction { get; set; }

    /// <param name="currentValue">-1 is the left target, 0 the start, 1 the right target.</param>
    public void DoUpdate(float currentValue)
    {
        bool isLeft = currentValue <= 0;
        float share = MathF.Min(MathF.Abs(currentValue), 1);
        var start = StartPosition ?? Vector2.Zero;
        var target = isLeft ? TargetLeft : TargetRight;
        float scale = whole.LocalScale.X;
        if (Scale)
        {
            scale = float.Lerp(StartScale, TargetScale, share);
            start *= StartScale;
            target *= TargetScale;
        }
        bool fades = isLeft ? LeftFade : RightFade;
        Show(-Vector2.Lerp(start, target, share), scale, fades ? float.Lerp(AlphaCenter, AlphaEdge, share) : AlphaCenter);
    }

    /// <param name="alpha">Dims the picture all the way.</param>
    /// <param name="startScale">0 keeps the one it has.</param>
    public IEnumerable<Wait> ZoomTo(Vector2 target, float duration, Vector2? start, bool alpha, float targetScale, float startScale)
    {
        StartPosition = start ?? StartPosition;
        if (startScale > 0) StartScale = startScale;
        TargetLeft = target;
        TargetScale = targetScale;
        AlphaCenter = AlphaEdge = alpha ? AlphaEdgeDefault : AlphaCenterDefault;
        foreach (var wait in Stepper.Over(duration, share => DoUpdate(-DotAnimations.SmoothStep(share)))) yield return wait;
        StartPosition = null;
        StartScale = TargetScale;
    }

    /// <summary>A camera that is not shown cannot glide, and stays as it is.</summary>
    public void Reset(bool smooth)
    {
        if (smooth && !Running) return;
        glide?.Stop();
        StartPosition = null;
        StartScale = 1;
        TargetScale = LeaningScale;
        if (smooth) glide = Run(GlideBack());
        else Rest();
    }

    public void ResetToSwipeMode()
    {
        Reset(smooth: false);
        Scale = true;
        LeftFade = false;
        RightFade = false;
        AlphaCenter = AlphaCenterDefault;
        AlphaEdge = AlphaEdgeDefault;
    }

    IEnumerable<Wait> GlideBack()
    {
        TargetLeft = TargetRight = Vector2.Zero;
        var position = whole.AnchoredPosition;
        float scale = whole.LocalScale.X;
        float alpha = 1 - veil.Color.A;
        for (int frame = 0; frame < GlideFrames; frame++)
        {
            float share = DotAnimations.SmoothStep((float)frame / GlideFrames);
            Show(position * (1 - share), float.Lerp(scale, 1, share), float.Lerp(alpha, 1, share));
            yield return Wait.Frame;
        }
        glide = null;
        Rest();
    }

    void Rest()
    {
        Show(Vector2.Zero, scale: 1, alpha: 1);
        var after = AfterResetAction;
        AfterResetAction = null;
        after?.Invoke();
    }

    void Show(Vector2 position, float scale, float alpha)
    {
        whole.AnchoredPosition = position;
        whole.LocalScale = new(scale, scale, 1);
        veil.SetAlpha(1 - alpha);
        veil.Object.Active = alpha < 1;
    }
}
