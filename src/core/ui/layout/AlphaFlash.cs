/*
 * Moves a phase on with each update and sets the opacity of a canvas group from its sine. OnWake
 * finds or adds the group, which the other two hooks take for granted.
 */
namespace KestroGames.Core.UI;

/// <summary>A pulsing opacity.</summary>
public class AlphaFlash : Component
{
    [Bound] CanvasGroup? canvasGroup;

    float value;

    public float Min { get; set; }
    public float Max { get; set; } = 1;
    public float Speed { get; set; } = 3;

    protected override void OnWake() => canvasGroup ??= Get<CanvasGroup>() ?? Object.Add<CanvasGroup>();

    protected override void OnEnabled()
    {
        canvasGroup!.Alpha = Max;
        value = 90;
    }

    protected override void OnUpdate()
    {
        value = (value + Time.Delta * Speed) % 360;
        canvasGroup!.Alpha = Min + 0.5f + 0.5f * MathF.Sin(value) * (Max - Min);
    }
}
