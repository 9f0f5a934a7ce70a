/*
 * Moves its object out by Distance and back to the place it had on waking, bobbing with three
 * steps a second and turning its image.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Walks to the right and back again, for ever.</summary>
public sealed class Stroll : Component
{
    const float StepsASecond = 3, StepHeight = 4;

    Vector2 home;

    public float Distance { get; set; }

    /// <summary>For one way.</summary>
    public float Seconds { get; set; } = 14;

    protected override void OnWake() => home = Rect.AnchoredPosition;

    protected override void OnUpdate()
    {
        // Runs from 0 to 2, out below 1 and back above it: at 14 seconds a way, 7 s and 21 s both
        // stand halfway.
        float way = (float)(Time.Now / Seconds % 2);
        float step = MathF.Abs(MathF.Sin((float)(Time.Now % 1) * StepsASecond * MathF.PI));
        Rect.AnchoredPosition = home + new Vector2(Distance * (1 - MathF.Abs(1 - way)), StepHeight * step);
        Get<Image>()!.FlipX = way < 1;
    }
}
