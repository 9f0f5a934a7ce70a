namespace KestroGames.Varnquist.View.Components;

/// <summary>How things that glow swell and fade, unless they have a curve of their own.</summary>
public static class GlowCurve
{
    public static Curve Curve { get; } = new((0, 0), (0.5f, 1), (1, 0));
}
