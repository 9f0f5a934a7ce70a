/*
 * Pulses size and opacity together along a sine wave, whose phase comes from the sibling index,
 * and gives each glint a random turn when enabled.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A glint that pulses, out of step with its neighbours.</summary>
public sealed class DotSparkle : Component
{
    /// <summary>
    /// Mean and Swing keep the level between 0.6 and 1. At this speed a pulse takes about 1.26
    /// seconds.
    /// </summary>
    const float Mean = 0.8f, Swing = 0.2f, Speed = 5, PhasePerSibling = 48;

    [Bound] Image sparkle = null!;

    int offsetIndex;

    protected override void OnEnabled()
    {
        offsetIndex = Rect.SiblingIndex;
        Rect.LocalAngles = new(0, 0, Rand.Shared.Range(0f, 359f));
    }

    protected override void OnUpdate()
    {
        float level = Mean + Swing * (float)Math.Sin(Speed * Time.Now + PhasePerSibling * offsetIndex);
        sparkle.Rect.LocalScale = new(level, level, 1);
        sparkle.SetAlpha(level);
    }
}
