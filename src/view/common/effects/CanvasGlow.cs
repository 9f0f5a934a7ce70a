/*
 * Passes the alpha from Glow on to the object's CanvasGroup, which is looked up until found and
 * skipped while missing.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Lets a group pulse.</summary>
public sealed class CanvasGlow : Glow
{
    CanvasGroup? group;

    protected override void SetAlpha(float alpha)
    {
        group ??= Get<CanvasGroup>();
        if (group != null) group.Alpha = alpha;
    }
}
