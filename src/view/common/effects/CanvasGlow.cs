namespace KestroGames.Varnquist.View.Components;

/// <summary>Lets a group pulse.</summary>
public sealed class CanvasGlow : Glow
{
    CanvasGroup? group;

    protected override void SetAlpha(float alpha)
    {
        if ((group ??= Get<CanvasGroup>()) is { } shown) shown.Alpha = alpha;
    }
}
