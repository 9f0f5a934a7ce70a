namespace KestroGames.Core.UI;

/// <summary>Shows something at a place on its own height.</summary>
public sealed class ShowAtAnimation : WaitAnimation
{
    public ShowAtAnimation(SceneObject target, Vector3 position) : this(target, position.X, target.Rect.Position.Y) { }

    ShowAtAnimation(SceneObject target, float x, float y) : base(() =>
    {
        target.Active = true;
        target.Rect.Position = new(x, y, 0);
    })
    { }
}
