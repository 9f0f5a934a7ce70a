/*
 * Samples a curve each frame and writes the result to a copy of the image's material, made once on
 * wake so that other users of that material do not pulse along. Without an image nothing is
 * written.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Lets the brightness of an image pulse.</summary>
public sealed class GlowHSV : Component
{
    const string Brightness = "_Val";
    const float Darkest = 0.95f;

    Material? material;

    public Curve Curve { get; set; } = GlowCurve.Curve;
    public float Speed { get; set; } = 0.25f;

    /// <summary>Stops the pulse.</summary>
    public void SetFactorZero() => ResetFactor(0);
    /// <summary>
    /// At speed 0 the curve is read at 0 every frame, so the default curve holds the value at 0.95.
    /// </summary>
    public void ResetFactor(float factor) => Speed = factor;

    protected override void OnWake()
    {
        if (Get<Image>() is { } image) image.Material = material = (image.Material ?? MaterialProvider.HsvMaterial).Copy();
    }

    protected override void OnUpdate() => material?.Set(Brightness, Curve.AtRepeated(Time.Wave * Speed) + Darkest);
}
