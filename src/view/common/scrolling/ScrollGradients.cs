namespace KestroGames.Varnquist.View.Components;

/// <summary>Shows that there is more above or below: two shades that fade in as the list leaves its ends.</summary>
public sealed class ScrollGradients : Component
{
    [Bound] Image gradientTop = null!;
    [Bound] Image gradientBottom = null!;
    [Bound] ScrollRect? scrollRect;

    /// <summary>Share of a shade's height over which it appears.</summary>
    public float FadeLength { get; set; } = 0.5f;

    ScrollRect? Scroll => scrollRect ??= Get<ScrollRect>() ?? Rect.Parent?.Object.Get<ScrollRect>();

    /// <summary>Each frame, since a list also grows and shrinks without being moved.</summary>
    protected override void OnLateUpdate()
    {
        if (Scroll is not { } scroll) return;
        float length = MathF.Max(1, gradientBottom.Rect.Size.Y * FadeLength);
        float hidden = MathF.Max(0, scroll.Content.Size.Y - scroll.Viewport.Size.Y);
        float below = hidden * Math.Clamp(scroll.VerticalNormalizedPosition, 0, 1);
        gradientTop.SetAlpha(Math.Clamp((hidden - below) / length, 0, 1));
        gradientBottom.SetAlpha(Math.Clamp(below / length, 0, 1));
    }
}
