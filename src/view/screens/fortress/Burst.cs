namespace KestroGames.Varnquist.View.Components;

/// <summary>A firework or a handful of confetti: it opens quickly, sinks and fades.</summary>
public sealed class Burst : Component
{
    const float OpeningSpeed = 5;

    float age;

    public float Seconds { get; set; } = 2;

    /// <summary>Pixels a second.</summary>
    public float Sinking { get; set; }

    protected override void OnUpdate()
    {
        age += Time.Delta;
        Rect.LocalScale = new(1 - MathF.Exp(-OpeningSpeed * age));
        Rect.AnchoredPosition -= new Vector2(0, Sinking * Time.Delta);
        Get<Image>()!.SetAlpha(Math.Clamp(2 - 2 * age / Seconds, 0, 1));
        if (age >= Seconds) Object.Destroy();
    }
}
