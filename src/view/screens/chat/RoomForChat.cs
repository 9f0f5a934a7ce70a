namespace KestroGames.Varnquist.View.Components;

/// <summary>Shrinks the screens and dialogs into the space beside the chat as it slides in, so that it covers nothing of them.</summary>
public sealed class RoomForChat : Component
{
    [Bound] RectTransform screens = null!;

    float taken;

    protected override void OnLateUpdate()
    {
        float wanted = PanelManager.Instance?.ChatPanel?.View?.WidthInView ?? 0;
        float scale = 1 - wanted / screens.Size.X;
        if (wanted == taken && screens.LocalScale.X == scale) return;
        screens.AddX((taken - wanted) / 2);
        screens.LocalScale = new(scale, scale, 1);
        taken = wanted;
        // Shades and figures reach beyond the screens' edges, where the frame otherwise hides them.
        screens.Object.Get<Mask>()!.Enabled = taken > 0;
    }
}
