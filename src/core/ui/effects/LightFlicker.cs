/*
 * Sets the alpha of its canvas group anew each frame, as a base value plus a sine or cosine wave
 * whose height a random factor changes from frame to frame. Without a group the component switches
 * itself off on waking.
 */
namespace KestroGames.Core.UI;

/// <summary>Lets a group flicker like a flame.</summary>
public class LightFlicker : Component
{
    CanvasGroup? group;

    public bool UseSine { get; set; }
    public float Speed { get; set; } = 5;
    public float BaseAlpha { get; set; } = 0.5f;
    public float AnimatedAlpha { get; set; } = 0.5f;
    /// <summary>1 gives a steady wave.</summary>
    public float FlickerFactorMin { get; set; } = 0.5f;
    public float FlickerFactorMax { get; set; } = 1;

    protected override void OnWake()
    {
        group = Get<CanvasGroup>();
        if (group != null) return;
        Log.Warning($"Can't let {Object.Name} flicker: no canvas group found!");
        Enabled = false;
    }

    protected override void OnUpdate()
    {
        // Wrapped to one turn before the cast, so that a float stays precise enough however long
        // the clock has run.
        float angle = (float)(Time.Now * Speed % MathF.Tau);
        float wave = UseSine ? MathF.Sin(angle) : MathF.Cos(angle);
        float factor = FlickerFactorMin >= 1 ? 1 : Rand.Shared.Range(FlickerFactorMin, FlickerFactorMax);
        group!.Alpha = Math.Clamp(BaseAlpha + factor * wave * AnimatedAlpha, 0, 1);
    }
}
