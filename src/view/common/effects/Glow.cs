namespace KestroGames.Varnquist.View.Components;

/// <summary>Lets something pulse along a curve, which repeats itself.</summary>
public abstract class Glow : Component
{
    public Curve Curve { get; set; } = GlowCurve.Curve;
    /// <summary>How strongly it swings.</summary>
    public float Factor { get; set; } = 1;
    public float PhaseOffset { get; set; }
    public float Speed { get; set; } = 0.25f;
    /// <summary>The alpha at the curve's zero.</summary>
    public float VerticalShift { get; set; } = 0.5f;

    protected abstract void SetAlpha(float alpha);

    protected override void OnUpdate() => SetAlpha(VerticalShift + Factor * Curve.AtRepeated(Speed * Time.Wave - PhaseOffset));
}
