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

    public void SetColor(Color color)
    {
        gradientTop.Color = gradientBottom.Color = color;
        UpdateScrollGradients();
    }

    public void UpdateScrollGradients(Vector2 position) => UpdateScrollGradients();

    public void UpdateScrollGradients()
    {
        if (Scroll is not { } scroll) return;
        float length = MathF.Max(1, gradientBottom.Rect.Size.Y * FadeLength), hidden = MathF.Max(0, scroll.Content.Size.Y - scroll.Viewport.Size.Y);
        float below = hidden * Math.Clamp(scroll.VerticalNormalizedPosition, 0, 1);
        gradientTop.SetAlpha(Math.Clamp((hidden - below) / length, 0, 1));
        gradientBottom.SetAlpha(Math.Clamp(below / length, 0, 1));
    }

    protected override void OnStart()
    {
        Scroll?.Changed.AddListener(UpdateScrollGradients);
        UpdateScrollGradients();
    }

    protected override void OnDestroyed() => Scroll?.Changed.RemoveListener(UpdateScrollGradients);
}
