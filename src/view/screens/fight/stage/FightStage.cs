namespace KestroGames.Varnquist.View.Components;

/// <summary>The ground with all who stand on it. It shakes under heavy blows; critical ones darken it and draw the eye.</summary>
public sealed class FightStage : Component
{
    [Bound] RectTransform scene = null!;
    [Bound] CanvasGroup darkness = null!;
    [Bound] Image rush = null!;

    /// <param name="focus">Where the blow lands, from the middle of the stage.</param>
    public void Show(in Camera camera, Vector2 focus)
    {
        var jolt = camera.Shake <= 0 ? Vector2.Zero : new Vector2(Rand.Shared.Range(-1f, 1f), Rand.Shared.Range(-1f, 1f) * 0.6f) * camera.Shake;
        scene.LocalScale = new(camera.Zoom, camera.Zoom, 1);
        scene.AnchoredPosition = jolt - focus * (camera.Zoom - 1);
        darkness.Object.Active = camera.Dark > 0;
        darkness.Alpha = camera.Dark;
        rush.Rect.AnchoredPosition = focus;
    }

    public void Calm() => Show(new(0, 1, 0), Vector2.Zero);
}
