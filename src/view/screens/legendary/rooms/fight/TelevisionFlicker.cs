namespace KestroGames.Varnquist.View.Components;

/// <summary>Gives the picture beside it a bad reception.</summary>
public sealed class TelevisionFlicker : Component
{
    const float Speed = 14, Depth = 0.45f;

    protected override void OnUpdate() => Get<Image>()!.RenderAlpha = 1 - Depth * Smooth.Noise(Time.Wave * Speed, 0);

    protected override void OnDisabled() => Get<Image>()!.RenderAlpha = 1;
}
