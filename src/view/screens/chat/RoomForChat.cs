namespace KestroGames.Varnquist.View.Components;

/// <summary>
/// Shrinks the screens and dialogs into the space beside the chat as it slides in, so that it covers nothing of them. They keep their whole
/// height, as in a window of that shape.
/// </summary>
public sealed class RoomForChat : Component
{
    [Bound] RectTransform screens = null!;

    float taken, added;

    protected override void OnLateUpdate()
    {
        float wanted = PanelManager.Instance?.ChatPanel?.View?.WidthInView ?? 0;
        float scale = 1 - wanted / screens.Size.X;
        float height = (screens.Size.Y - added) * (1 / scale - 1);
        if (wanted == taken && screens.LocalScale.X == scale && MathF.Abs(height - added) < 1) return;
        screens.AddX((taken - wanted) / 2);
        screens.SizeDelta += new Vector2(0, height - added);
        screens.LocalScale = new(scale, scale, 1);
        taken = wanted;
        added = height;
        // Shades and figures reach beyond the screens' edges, where the frame otherwise hides them.
        screens.Object.Get<Mask>()!.Enabled = taken > 0;
    }
}
