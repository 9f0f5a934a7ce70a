namespace KestroGames.Varnquist.View.Components;

/// <summary>Keeps the light moving over an image that has a glint material.</summary>
public sealed class GlintUpdater : Component
{
    protected override void OnUpdate() => GlintHelper.UpdateGlint(Get<Image>()?.Material);
}
